/**
 * The outcomes in event lists, with the codes of their types. Copy these codes instead of typing them, because they mix
 * Latin and Cyrillic letters.
 */
export const MainOutcomeTypes = {
  /** Home win. */
  W1: 'П1',
  /** Home win, two-way market. */
  W1_X2: 'П1_x2',
  /** Draw. */
  WX: 'Х',
  /** Away win. */
  W2: 'П2',
  /** Away win, two-way market. */
  W2_X2: 'П2_x2',
  /** Home win or draw. */
  W1X: '1Х',
  /** Home or away win. */
  W12: '12',
  /** Draw or away win. */
  WX2: 'Х2',
  /** Home handicap. */
  HC1: 'Ф1[]',
  /** Away handicap. */
  HC2: 'Ф2[]',
  /** Total over. */
  TO: 'ТотБ[]',
  /** Total under. */
  TU: 'ТотМ[]',
  /** Total over, overtime included. */
  TOO: 'ТотБсОТ[]',
  /** Total under, overtime included. */
  TUO: 'ТотМсОТ[]',
  /** Home handicap, overtime included. */
  HC1O: 'Ф1сОТ[]',
  /** Away handicap, overtime included. */
  HC2O: 'Ф2сОТ[]',
} as const;
export type MainOutcomeTypeKey = keyof typeof MainOutcomeTypes;
export type MainOutcomeCode = (typeof MainOutcomeTypes)[MainOutcomeTypeKey];
