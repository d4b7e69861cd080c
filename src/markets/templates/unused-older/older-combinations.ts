import type { CategoryMarketInfo, FilterParameter } from '@/api/models/markets';
import type { OutcomeParameter } from '@/api/models/odds';
import { ParameterOperator } from '@/core/wire';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';

/**
 * Returns whether a parameter of an outcome meets a condition that the server has defined for a market, for example
 * that the period is the first half. In this older format, values are compared as texts, not as numbers: "10" is less
 * than "9".
 */
const isValueMatching = (parameter: OutcomeParameter, { type, value, operator }: FilterParameter) => {
  if (parameter.type !== type) return false;
  if (operator === ParameterOperator.Equal) return parameter.value === value;
  if (operator === ParameterOperator.LessThanOrEqual) return parameter.value <= value;
  if (operator === ParameterOperator.MoreThanOrEqual) return parameter.value >= value;
  return true;
};

/**
 * @kept Not used by this app. Written for servers that send markets in the older format "market categories". Returns
 * the outcomes that meet all conditions of the market, for example that they belong to the first half.
 */
export const filterProbabilities = (
  outcomes: readonly EventProbabilityOutcome[],
  market: CategoryMarketInfo,
) =>
  outcomes.filter(({ parameters = [] }) =>
    market.parameters.every((filter) => parameters.some((parameter) => isValueMatching(parameter, filter))),
  );

const RANGE = /\d-\d/;
const OPEN_RANGE = /\d\+/;

const sumOf = (value: string) => (value.match(/\d+/g) ?? []).reduce((sum, digits) => sum + Number(digits), 0);

const compareValues = (first?: string, second?: string) => {
  if (!first || !second) return 0;
  if (RANGE.test(first) && RANGE.test(second)) return sumOf(first) - sumOf(second);
  if (OPEN_RANGE.test(first) || OPEN_RANGE.test(second)) {
    return Number(OPEN_RANGE.test(first)) - Number(OPEN_RANGE.test(second));
  }
  return Number(first) - Number(second) || 0;
};

/**
 * Sorts outcomes by their values, such as the 2.5 in "Over 2.5". If one outcome has two values and another has three,
 * compares the second value of each.
 */
export const sortProbabilitiesByParamValue = (outcomes: readonly EventProbabilityOutcome[]) =>
  [...outcomes].sort(({ parameters: first = [] }, { parameters: second = [] }) => {
    const lastCommonIndex = Math.min(first.length, second.length) - 1;
    return compareValues(first[lastCommonIndex]?.value, second[lastCommonIndex]?.value);
  });

/**
 * Divides a market's outcomes into tables, one for each value of the parameters in `groupedBy`. If these are totals,
 * for example, the table for 1.5 comes before the one for 2.5.
 */
export const getOlderProbabilitiesGroup = (
  outcomes: readonly EventProbabilityOutcome[],
  { groupedBy = [] }: CategoryMarketInfo,
) => {
  const keyOf = ({ parameters = [] }: EventProbabilityOutcome) =>
    JSON.stringify(parameters.filter(({ type }) => groupedBy.includes(type)));
  const keys = new Set(sortProbabilitiesByParamValue(outcomes).map(keyOf));
  return [...keys].map((key) => ({ key, outcomes: outcomes.filter((outcome) => keyOf(outcome) === key) }));
};
