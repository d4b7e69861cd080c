import type { OutcomeParameter } from '@/api/models/odds';
import { getCompetitorsNames } from '../../vocabulary/competitors';
import type { EventSides } from '../../vocabulary/outcome-types';

/** Returns the values for the keys "{$competitor1}" and "{$competitor2}" in name templates. */
export const getCompetitorsView = ({ homeCompetitors, awayCompetitors }: EventSides) => ({
  competitor1: getCompetitorsNames(homeCompetitors),
  competitor2: getCompetitorsNames(awayCompetitors),
});

/**
 * Returns the values of the parameters by type, for example `{ PARAMETER_VALUE: "2.5" }` for the outcome "over 2.5".
 */
export const getParametersView = (parameters: readonly OutcomeParameter[] = []): Record<string, string> => {
  const view: Record<string, string> = {};
  for (const { type, value } of parameters) view[type] = value;
  return view;
};
