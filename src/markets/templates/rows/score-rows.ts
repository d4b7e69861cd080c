import type { OrderDirection } from '@/core/wire';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import type { OddCell, Row } from '../../vocabulary/template-types';
import { namedCell } from './cells';
import { EScoreGroup, extractAnyOtherOutcome, getSKColumnsMap } from './scores';

interface ScoreTable {
  /**
   * The results (home win, draw or away win) that always have a column, even an empty one. Other results only have a
   * column if there are outcomes for them.
   */
  groups: readonly EScoreGroup[];
  direction?: OrderDirection;
  anyOtherTitle: string;
  toCell?: (outcome: EventProbabilityOutcome) => OddCell;
}

export const getScoreColumns = (
  outcomes: readonly EventProbabilityOutcome[],
  { groups, direction, anyOtherTitle, toCell = namedCell }: ScoreTable,
): OddCell[][] => {
  const { anyOtherOutcome, probabilitiesWithoutAnyOther } = extractAnyOtherOutcome(outcomes);
  const found = getSKColumnsMap(probabilitiesWithoutAnyOther, direction);
  const columns = Object.values(EScoreGroup)
    .filter((group) => found[group] || groups.includes(group))
    .map((group) => (found[group] ?? []).map(toCell));
  const [first = [], second = []] = columns;
  if (anyOtherOutcome) {
    const isUnderFirst = !groups.includes(EScoreGroup.DRAW) && first.length <= second.length;
    (isUnderFirst ? first : second).push({ outcome: anyOtherOutcome, marketLabel: anyOtherTitle });
  }
  return columns;
};

export const getSKRowsMobile = (columns: readonly OddCell[][]): Row[] =>
  Array.from({ length: Math.max(0, ...columns.map(({ length }) => length)) }, (_, row) =>
    columns.map((column) => column[row] ?? null),
  );
