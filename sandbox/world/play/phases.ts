/** The ids that the simulated server sends for the phases of a match. */
export const Phase = { halfTime: 3, break: 50, overtime: 51, shootOut: 52, ended: 53 } as const;

export const TimedPhase = {
  halves: [1, 2],
  quarters: [11, 12, 13, 14],
  periods: [21, 22, 23],
} as const;

export const unitPhases = {
  set: [31, 32, 33, 34, 35],
  map: [41, 42, 43],
} as const;
