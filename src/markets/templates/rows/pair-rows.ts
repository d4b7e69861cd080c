import { isNumeric } from '@/core/amounts/numbers';
import { MarketLink, OrderDirection } from '@/core/wire';
import { getProbabilityParameterValue } from '@/sports-data/vocabulary';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import type { Row } from '../../vocabulary/template-types';
import { isInMarketLink, linkOf, namedCell, nameOf, type Pair, placeInPair } from './cells';
import { TOTALS, YES_NO } from './market-order';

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

export type Translate = (key: 'over' | 'under' | 'yes' | 'no') => string;

/**
 * Pairs the two outcomes of each value, such as over and under 2.5. Outcomes without a value form a pair under the key
 * "NaN".
 */
export const groupByValueG2 = (
  outcomes: readonly EventProbabilityOutcome[],
  firstMarketLink: MarketLink,
): Record<string, Pair> => {
  // The keys are the values of the outcomes, such as 2.5 in "over 2.5". Use an object instead of a `Map`, because
  // objects sort whole numbers: the row for 2 goals then comes before the row for 3 goals.
  const pairs: Record<string, Pair> = {};
  for (const outcome of outcomes) {
    const line = Math.abs(Number(getProbabilityParameterValue(outcome)?.value));
    pairs[line] = placeInPair(pairs[line], outcome, linkOf(outcome) === firstMarketLink);
  }
  return pairs;
};

const getButtonTitle = (outcome: EventProbabilityOutcome, pair: Pair, translate: Translate) => {
  const link = linkOf(outcome);
  if (isInMarketLink(pair, TOTALS)) return translate(link === MarketLink.TotalOver ? 'over' : 'under');
  if (isInMarketLink(pair, YES_NO)) return translate(link === MarketLink.Yes ? 'yes' : 'no');
  return '';
};

export const getG2RowsMobile = (
  pairs: Record<string, Pair>,
  direction: OrderDirection,
  translate: Translate,
): Row[] => {
  const sign = direction === OrderDirection.Asc ? 1 : -1;
  return Object.entries(pairs)
    .sort(([line, pair], [otherLine, otherPair]) =>
      isInMarketLink(pair, TOTALS) && isInMarketLink(otherPair, TOTALS)
        ? sign * (Number(line) - Number(otherLine))
        : 0,
    )
    .map(([, pair]) => {
      const [first, second] = pair;
      return [
        (first && nameOf(first)) || (second ? nameOf(second) : ''),
        ...[first, second].map((outcome) =>
          outcome ? { outcome, marketLabel: getButtonTitle(outcome, pair, translate) } : null,
        ),
      ];
    });
};
