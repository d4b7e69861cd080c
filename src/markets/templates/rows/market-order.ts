import type { ParameterOrderRule } from '@/api/models/markets';
import { MarketLink, OrderDirection, ParameterType } from '@/core/wire';
import type { EventProbabilityOutcome, VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';
import { isInMarketLink, linkOf } from './cells';

type Sides = readonly [usual: MarketLink, other: MarketLink];

export const TOTALS: Sides = [MarketLink.TotalOver, MarketLink.TotalUnder];
export const YES_NO: Sides = [MarketLink.Yes, MarketLink.No];
const HANDICAPS: Sides = [MarketLink.HandicapHome, MarketLink.HandicapAway];

const getFirstTypeId = ({ outcomesGroup }: VirtualMarketInfo) =>
  outcomesGroup.orderedBy?.orderedOutcomeTypeIds?.[0];

/**
 * Returns the side, such as "over", for the first column of a market's table. The server can choose which side comes
 * first.
 */
const getFirstSide = (
  outcomes: readonly EventProbabilityOutcome[],
  market: VirtualMarketInfo,
  [usual, other]: Sides,
): MarketLink => {
  const firstTypeId = getFirstTypeId(market);
  if (firstTypeId === undefined) return usual;
  const first = outcomes.find(({ outcomeTypeId }) => outcomeTypeId === firstTypeId);
  if (first) return linkOf(first) ?? usual;
  // The outcome that the server wants in the first column is missing, so all others belong in the second one. If these
  // are "over", for example, the first column is for "under".
  return linkOf(outcomes[0]) === usual ? other : usual;
};

/** Returns which outcomes belong in the first column of a market's table, such as "over" or "yes". */
export const getFirstColumnMarketLink = (
  outcomes: readonly EventProbabilityOutcome[],
  market: VirtualMarketInfo,
): MarketLink => {
  const sides = [TOTALS, YES_NO].find((links) => isInMarketLink(outcomes, links));
  return sides ? getFirstSide(outcomes, market, sides) : MarketLink.Any;
};

/** Returns the side (home or away) in the first column of a handicap market, and its outcome type. */
export const getFirstColumnInfo = (
  outcomes: readonly EventProbabilityOutcome[],
  market: VirtualMarketInfo,
) => {
  const firstTypeId = isInMarketLink(outcomes, HANDICAPS) ? getFirstTypeId(market) : undefined;
  return firstTypeId === undefined
    ? { marketLink: MarketLink.HandicapHome, outcomeTypeId: outcomes[0]?.outcomeTypeId }
    : { marketLink: getFirstSide(outcomes, market, HANDICAPS), outcomeTypeId: firstTypeId };
};

const findValueRule = (rules: readonly ParameterOrderRule[] | undefined) =>
  rules?.find(({ parameterType }) => parameterType === ParameterType.Value);

const orderOf = ({ outcomesGroup }: VirtualMarketInfo) => outcomesGroup.orderedBy?.outcomeTypeOrderedBy;

/** Returns whether a market's values, such as 1.5 and 2.5, are sorted in ascending or descending order. */
export const getCommonSort = (market: VirtualMarketInfo): OrderDirection => {
  const order = orderOf(market);
  if (order?.schema === 'CommonOutcomeTypeOrders') {
    return findValueRule(order.items)?.direction ?? OrderDirection.Asc;
  }
  if (order?.schema !== 'OutcomeTypeSpecificOrders') return OrderDirection.Asc;
  const directions = (order.items ?? []).map(({ orderedBy }) => findValueRule(orderedBy)?.direction);
  const [first, ...others] = directions.slice(directions.findIndex(Boolean));
  return first && others.every((direction) => direction === first) ? first : OrderDirection.Asc;
};

/** Returns how a handicap market is sorted, and whether its two sides have opposite values (home -1.5, away +1.5). */
export const getSortInfo = (market: VirtualMarketInfo, outcomeTypeId: number | undefined) => {
  const order = orderOf(market);
  if (order?.schema !== 'OutcomeTypeSpecificOrders') {
    return { sort: getCommonSort(market), isOppositeValue: true };
  }
  const own = order.items?.find((item) => item.outcomeTypeId === outcomeTypeId);
  const other = order.items?.find((item) => item.outcomeTypeId !== outcomeTypeId);
  const sort = findValueRule(own?.orderedBy)?.direction;
  return {
    sort: sort ?? OrderDirection.Asc,
    isOppositeValue: !sort || findValueRule(other?.orderedBy)?.direction !== sort,
  };
};
