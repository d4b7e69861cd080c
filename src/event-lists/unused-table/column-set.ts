import type { MainOutcomeCode, MainOutcomeTypeKey } from '@/sports-data/vocabulary';

/** @kept An odd that each row shows. */
export interface Cell {
  probabilityProp: MainOutcomeCode;
  /** The outcome that a press takes. */
  clickProp: MainOutcomeTypeKey;
}

/** The columns of a market: their captions in the head of a table, their cells in its rows. */
export interface ColumnSet<Value> {
  values: readonly Value[];
  columnWidth: number;
}
