/** What Home draws, at any time and without a connection. All others follow when it stands. */
export const first = {
  general: [
    ...[
      'Alert',
      'AlertStatus',
      'Close',
      'H2H',
      'InfoTriangleFilled',
      'LargeQuelmarLogo',
      'LiveTracker',
      'Lock',
    ],
    ...['Logo', 'NoInternet', 'NoWifi', 'QuelmarLogo', 'Search', 'Spinner', 'Star', 'Top', 'TopGradient'],
    ...['Translation', 'UpDownCoef', 'Wrench'],
  ],
  line: ['ChevronRight', 'CloseLine'],
  sport: [
    ...[
      'AllSports',
      'SportBasketball',
      'SportCybersport',
      'SportFootball',
      'SportHockey',
      'SportTableTennis',
    ],
    ...['SportTennis', 'SportUnknown', 'SportVolleyball'],
  ],
  status: ['AlertStatus', 'WrenchStatus'],
};
