import type { ParameterOrderRule } from '@/api/models/markets';
import { OrderDirection, ParameterType } from '@/core/wire';
import type { VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';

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
