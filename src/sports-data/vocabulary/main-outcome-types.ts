/**
 * The server's codes for outcomes such as a home win. Copy these codes instead of typing them, because they mix Latin
 * and Cyrillic letters.
 */
export const MainOutcomeTypes = {
  /** Home win. */
  W1: 'П1',
  /** Home win in a match that can't end in a draw. */
  W1_X2: 'П1_x2',
  /** Draw. */
  WX: 'Х',
  /** Away win. */
  W2: 'П2',
  /** Away win in a match that can't end in a draw. */
  W2_X2: 'П2_x2',
  /** Home win or draw. */
  W1X: '1Х',
  /** Home or away win. */
  W12: '12',
  /** Draw or away win. */
  WX2: 'Х2',
  /** Home win if a handicap, such as 1.5 goals, is added to the home team's score. */
  HC1: 'Ф1[]',
  /** Away win if a handicap, such as 1.5 goals, is added to the away team's score. */
  HC2: 'Ф2[]',
  /** More goals or points than a given number ("total over"). */
  TO: 'ТотБ[]',
  /** Fewer goals or points than a given number ("total under"). */
  TU: 'ТотМ[]',
  /** More goals or points than a given number ("total over"), overtime included. */
  TOO: 'ТотБсОТ[]',
  /** Fewer goals or points than a given number ("total under"), overtime included. */
  TUO: 'ТотМсОТ[]',
  /** Home win, overtime included, if a handicap, such as 1.5 goals, is added to the home team's score. */
  HC1O: 'Ф1сОТ[]',
  /** Away win, overtime included, if a handicap, such as 1.5 goals, is added to the away team's score. */
  HC2O: 'Ф2сОТ[]',
} as const;
export type MainOutcomeTypeKey = keyof typeof MainOutcomeTypes;
export type MainOutcomeCode = (typeof MainOutcomeTypes)[MainOutcomeTypeKey];
