import type { ParameterOrderRule, VirtualMarket } from '@/api/models/markets';
import type { OutcomeParameter } from '@/api/models/odds';
import { OrderDirection, ParameterType } from '@/core/wire';
import { compareParameterValues, RANGE_TYPES } from '@/sports-data/outcomes/rules/outcome-order';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';

/** The parameters that decide in which table of its market an outcome is shown, for example its period. */
type Combination = OutcomeParameter[];

type Grouping = Pick<VirtualMarket, 'groupedBy' | 'groupsOrderedBy'>;

/**
 * Types of parameters whose values can be ranges, such as "2-3". When the tables of a market are sorted, these values
 * are compared as ranges.
 */
const GRID_RANGE_TYPES = [...RANGE_TYPES, ParameterType.TimeRange, ParameterType.WinningMargin];

/**
 * Compares two tables of a market by one of the parameters that they are grouped by, such as the period. Tables without
 * this parameter always come last.
 */
const sortByParamOrder = (
  first: Combination,
  second: Combination,
  { parameterType, direction }: ParameterOrderRule,
) => {
  const [value, otherValue] = [first, second].map(
    (combination) => combination.find(({ type }) => type === parameterType)?.value,
  );
  if (value === otherValue) return 0;
  if (value === undefined) return 1;
  if (otherValue === undefined) return -1;
  return (
    (direction === OrderDirection.Asc ? 1 : -1) *
    compareParameterValues(value, otherValue, parameterType, GRID_RANGE_TYPES)
  );
};

/** Sorts the tables of a market by its rules in `groupsOrderedBy`. Ignores all rules after the third. */
const sortGroups = <Group extends { combination: Combination }>(
  groups: Group[],
  { groupsOrderedBy = [] }: Grouping,
): Group[] =>
  groups.sort((first, second) => {
    for (const order of groupsOrderedBy.slice(0, 3)) {
      const difference = sortByParamOrder(first.combination, second.combination, order);
      if (difference) return difference;
    }
    return 0;
  });

/**
 * Returns the parameters that decide in which table of its market an outcome is shown, such as its period. Sorts them,
 * because outcomes of the same table may list them in different orders.
 */
const filterAndSortParameters = (
  { parameters = [] }: EventProbabilityOutcome,
  { groupedBy = [], groupsOrderedBy = [] }: Grouping,
): Combination => {
  const orderOf = ({ type }: OutcomeParameter) => {
    const index = groupsOrderedBy.findIndex(({ parameterType }) => parameterType === type);
    return index < 0 ? groupsOrderedBy.length : index;
  };
  return parameters
    .filter(({ type }) => groupedBy.includes(type))
    .sort((first, second) => orderOf(first) - orderOf(second) || first.type.localeCompare(second.type));
};

interface Group {
  key: string;
  combination: Combination;
  outcomes: EventProbabilityOutcome[];
}

/**
 * Divides the outcomes of a market into the tables that the page shows, for example one table for each period. Returns
 * the tables in display order.
 */
export const getProbabilitiesGroup = (
  outcomes: readonly EventProbabilityOutcome[],
  market: Grouping,
): Group[] => {
  const groups = new Map<string, Group>();
  for (const outcome of outcomes) {
    const combination = filterAndSortParameters(outcome, market);
    const key = JSON.stringify(combination);
    const group = groups.get(key);
    if (group) group.outcomes.push(outcome);
    else groups.set(key, { key, combination, outcomes: [outcome] });
  }
  return sortGroups([...groups.values()], market);
};
