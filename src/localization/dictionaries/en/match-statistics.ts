export const matchStatistics = {
  'corner kicks': 'Corner kicks',
  'yellow card shorted': 'YC',
  'woodwork shorted': 'Woodw.',
  'free-kicks': 'Free kicks',
  offside: 'Offside',
  freeKicks: 'Free k.',
  yellowCards: 'YC',
  shotsOnTarget: 'Sh. on t.',
  corners: 'Corners',
  offsides: 'Offside',
} as const;
