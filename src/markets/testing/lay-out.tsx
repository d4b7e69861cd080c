import type { FunctionComponent } from 'react';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import { renderInKit } from '@/ui/testing/render-in-kit';
import type { Cell, GridProps, TemplateProps } from '../vocabulary/template-types';

const draw = (cell: Cell) => {
  if (!cell) return '-';
  return typeof cell === 'string' ? cell : `[${cell.marketLabel}]`;
};

let grids: { rows: string[]; title: GridProps['title'] }[] = [];

const Grid = ({ rows, title }: Pick<GridProps, 'rows' | 'title'>) => {
  grids.push({ rows: rows.map((row) => row.map(draw).join(' ')), title });
  return null;
};

/**
 * Renders a market and returns its tables of odds buttons. Each row is one string: labels of buttons in brackets, "-"
 * for an empty cell.
 */
export const layOut = <Market,>(
  Template: FunctionComponent<TemplateProps<Market>>,
  categoryMarket: Market,
  probabilities: EventProbabilityOutcome[],
) => {
  grids = [];
  renderInKit(
    <Template
      probabilities={probabilities}
      categoryMarket={categoryMarket}
      competitors={{ homeCompetitors: [{ id: 1, name: 'Kim' }], awayCompetitors: [{ id: 2, name: 'Li' }] }}
      renderOdd={() => null}
      withoutDivider={false}
      withoutTitle={false}
      OddsTableComponent={Grid}
    />,
  );
  return grids;
};
