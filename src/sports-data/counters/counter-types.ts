/** The event lists for which the server counts events. */
export const ESportsCounterType = {
  LIVE: 'live',
  LINE: 'line',
  CALENDAR: 'calendar',
  RESULTS: 'results',
} as const;
export type ESportsCounterType = (typeof ESportsCounterType)[keyof typeof ESportsCounterType];
