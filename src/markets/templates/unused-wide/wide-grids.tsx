import { type FunctionComponent, useMemo } from 'react';
import { MainOutcomeTypes } from '@/sports-data/vocabulary';
import type { GridProps, TemplateProps } from '../../vocabulary/template-types';

const { W1, WX, W2, W1_X2, W2_X2 } = MainOutcomeTypes;

/** @kept Not used by this app, but by other apps that share this code and have wide screens. */
export interface WideOptions {
  /** Shows the competitors' names above the odds of handicaps, unless `isPlain` is true. */
  isMobile?: boolean;
  /** Hides the titles of the columns. */
  isPlain?: boolean;
}

export type ChangeGrid<Market> = (grid: GridProps<Market> & WideOptions) => GridProps<Market>;

/**
 * Changes a component that shows the odds of a market in tables. `change` receives the props of each table and returns
 * the new ones.
 */
export const withChangedGrids =
  <Market,>(Template: FunctionComponent<TemplateProps<Market>>, change: ChangeGrid<Market>) =>
  ({ OddsTableComponent: Grid, ...props }: TemplateProps<Market> & WideOptions) => {
    const ChangedGrid = useMemo(
      () => (grid: GridProps<Market> & WideOptions) => <Grid {...change(grid)} />,
      [Grid],
    );
    return <Template {...props} OddsTableComponent={ChangedGrid} />;
  };

/** Moves each odd's title from the button into a column before it. */
export const widen = <Market,>(grid: GridProps<Market>): GridProps<Market> => ({
  ...grid,
  labelInButton: true,
  columns: grid.columns.flatMap(() => ['label', 'odd'] as const),
  rows: grid.rows.map((row) =>
    row.flatMap((cell) => (cell && typeof cell === 'object' ? [cell.marketLabel, cell] : ['', ''])),
  ),
});

/**
 * Returns a function that shows the odds of a match-winner market in one row, with a title before each odd. `codes`
 * contains the type of each outcome, such as a home win. Outcomes that aren't offered leave a gap.
 */
const widenWinner =
  (codes: readonly string[]) =>
  <Market,>(grid: GridProps<Market>): GridProps<Market> => {
    const cells = grid.rows.flat();
    const indexes = codes.map(
      (code) =>
        cells.find(
          (cell) => cell && typeof cell === 'object' && cell.outcome.outcomeTypeData.code === code,
        ) ?? null,
    );
    const isWinner = cells.length < codes.length && indexes.filter(Boolean).length === cells.length;
    return widen(isWinner ? { ...grid, rows: [indexes] } : grid);
  };

export const widenK2 = widenWinner([W1_X2, W2_X2]);
export const widenK3 = widenWinner([W1, WX, W2]);
