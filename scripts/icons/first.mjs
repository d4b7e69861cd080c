/** Icons that the home screen may need at any time, even without a connection. All others load after the first odds. */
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
