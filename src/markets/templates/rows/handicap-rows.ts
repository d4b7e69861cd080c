import { isNumeric } from '@/core/amounts/numbers';
import { type MarketLink, OrderDirection } from '@/core/wire';
import { getProbabilityParameterValue } from '@/sports-data/vocabulary';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import type { Row } from '../../vocabulary/template-types';
import { linkOf, namedCell, nameOf, type Pair, placeInPair } from './cells';

/**
 * Pairs the outcomes of both teams for each handicap, for example "home -1.5" and "away +1.5". Returns the pairs by the
 * handicap in the first column of the market's table, here -1.5.
 */
export const groupByValue = (
  outcomes: readonly EventProbabilityOutcome[],
  firstMarketLink: MarketLink,
  isOppositeValue: boolean,
): Map<number, Pair> => {
  const pairs = new Map<number, Pair>();
  for (const outcome of outcomes) {
    const value = getProbabilityParameterValue(outcome)?.value;
    if (!value || !isNumeric(value)) continue;
    const isFirst = linkOf(outcome) === firstMarketLink;
    const line = isFirst || !isOppositeValue ? Number(value) : -Number(value);
    pairs.set(line, placeInPair(pairs.get(line), outcome, isFirst));
  }
  return pairs;
};

export const getH2RowsMobile = (pairs: Map<number, Pair>, direction: OrderDirection): Row[] => {
  const sign = direction === OrderDirection.Asc ? 1 : -1;
  return [...pairs]
    .sort(([line], [otherLine]) => sign * (line - otherLine))
    .map(([, [first, second]]) =>
      [first, second].map((outcome) => (outcome && nameOf(outcome) ? namedCell(outcome) : null)),
    );
};
