import type { MainOutcomeCode, MainOutcomeTypeKey } from '@/sports-data/vocabulary';

/**
 * @kept Not used by this app, but by other apps that share this code and show events in a table. Each cell of this
 * table shows the odd of one outcome.
 */
export interface Cell {
  probabilityProp: MainOutcomeCode;
  /** The outcome that is added to the bet slip when the user presses this cell of the table. */
  clickProp: MainOutcomeTypeKey;
}

/** The columns of a market. `values` contains either the titles of the columns, or the odds in one row. */
export interface ColumnSet<Value> {
  values: readonly Value[];
  columnWidth: number;
}
