/** The lists whose events are counted. */
export const ESportsCounterType = {
  LIVE: 'live',
  LINE: 'line',
  CALENDAR: 'calendar',
  RESULTS: 'results',
} as const;
export type ESportsCounterType = (typeof ESportsCounterType)[keyof typeof ESportsCounterType];
