/** The codes are the feed's own: some letters that look Latin are Cyrillic, so copy them. */
export const outcomeTypes = {
  totalOver: { id: 1011, code: 'ТотБ[]', marketId: 101 },
  totalUnder: { id: 1012, code: 'ТотМ[]', marketId: 101 },
  home: { id: 1021, code: 'П1', marketId: 102 },
  draw: { id: 1022, code: 'Х', marketId: 102 },
  away: { id: 1023, code: 'П2', marketId: 102 },
  homeHandicap: { id: 1041, code: 'Ф1[]', marketId: 104 },
  awayHandicap: { id: 1042, code: 'Ф2[]', marketId: 104 },
  homeOfTwo: { id: 1051, code: 'П1_x2', marketId: 105 },
  awayOfTwo: { id: 1052, code: 'П2_x2', marketId: 105 },
  homeHandicapOvertime: { id: 1061, code: 'Ф1сОТ[]', marketId: 106 },
  awayHandicapOvertime: { id: 1062, code: 'Ф2сОТ[]', marketId: 106 },
  totalOverOvertime: { id: 1071, code: 'ТотБсОТ[]', marketId: 107 },
  totalUnderOvertime: { id: 1072, code: 'ТотМсОТ[]', marketId: 107 },
  homeOrDraw: { id: 1081, code: '1Х', marketId: 108 },
  homeOrAway: { id: 1082, code: '12', marketId: 108 },
  drawOrAway: { id: 1083, code: 'Х2', marketId: 108 },
} as const;

export type OutcomeTypeName = keyof typeof outcomeTypes;
