import type { OutcomeParameter } from '@/api/models/odds';
import { getCompetitorsNames } from '../../vocabulary/competitors';
import type { EventSides } from '../../vocabulary/outcome-types';

/** What "{$competitor1}" and "{$competitor2}" stand for. */
export const getCompetitorsView = ({ homeCompetitors, awayCompetitors }: EventSides) => ({
  competitor1: getCompetitorsNames(homeCompetitors),
  competitor2: getCompetitorsNames(awayCompetitors),
});

/** The values by type; of two with one type the later counts. */
export const getParametersView = (parameters: readonly OutcomeParameter[] = []): Record<string, string> => {
  const view: Record<string, string> = {};
  for (const { type, value } of parameters) view[type] = value;
  return view;
};
