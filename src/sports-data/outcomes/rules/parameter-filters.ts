import type { FilterParameter } from '@/api/models/markets';
import type { OutcomeParameter } from '@/api/models/odds';
import { isNumeric } from '@/core/amounts/numbers';
import { ParameterOperator } from '@/core/wire';

/** Negative when the first is smaller; as numbers when both are, so that "1.50" equals "1.5". */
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

/** Whether each filter finds a parameter that satisfies it. */
export const passesFilters = (
  parameters: readonly OutcomeParameter[] = [],
  filters: readonly FilterParameter[] = [],
) => filters.every((filter) => parameters.some((parameter) => isParameterValueMatching(parameter, filter)));
