import type { matchStatistics as english } from '../en/match-statistics';
import type { Texts } from '../texts';

export const matchStatistics: Texts<typeof english> = {
  'corner kicks': 'Burchak zarbalari',
  'yellow card shorted': 'SK',
  'woodwork shorted': 'Ustun',
  'free-kicks': 'Jarima zarbalari',
  offside: 'Ofsayd',
  freeKicks: 'Jarima z.',
  yellowCards: 'Sariq k.',
  shotsOnTarget: 'Aniq zarba',
  corners: 'Burchak z.',
  offsides: 'Ofsayd',
};
