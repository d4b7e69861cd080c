/**
 * Icons that the home page may need at any time, even without a connection. The app loads all other icons after it has
 * shown the first odds.
 */
export const first = {
  general: [
    ...[
      'Alert',
      'AlertStatus',
      'Beta',
      'Close',
      'H2H',
      'InfoTriangleFilled',
      'LargeQuelmarLogo',
      'LiveTracker',
      'Lock',
    ],
    ...['NoWifi', 'QuelmarLogo', 'Search', 'Spinner', 'Star', 'Top', 'TopGradient'],
    ...['Translation', 'UpDownCoef'],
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
  status: ['AlertStatus'],
};
