import type { FilterParameter } from '@/api/models/markets';
import type { OutcomeParameter } from '@/api/models/odds';
import { isNumeric } from '@/core/amounts/numbers';
import { ParameterOperator } from '@/core/wire';

/** Returns a negative number if the first value is smaller. Numbers are compared by value, so "1.50" equals "1.5". */
const compareValues = (first: string, second: string) => {
  if (isNumeric(first) && isNumeric(second)) return Number(first) - Number(second);
  if (first === second) return 0;
  return first < second ? -1 : 1;
};

const isParameterValueMatching = (parameter: OutcomeParameter, filter: FilterParameter) => {
  if (parameter.type !== filter.type) return false;
  switch (filter.operator) {
    case ParameterOperator.Equal:
      return compareValues(parameter.value, filter.value) === 0;
    case ParameterOperator.LessThanOrEqual:
      return compareValues(parameter.value, filter.value) <= 0;
    case ParameterOperator.MoreThanOrEqual:
      return compareValues(parameter.value, filter.value) >= 0;
    default:
      return true;
  }
};

/**
 * Returns whether an outcome with these parameters passes all filters. For example, a filter may only accept outcomes
 * of the first half of a match.
 */
export const passesFilters = (
  parameters: readonly OutcomeParameter[] = [],
  filters: readonly FilterParameter[] = [],
) => filters.every((filter) => parameters.some((parameter) => isParameterValueMatching(parameter, filter)));
