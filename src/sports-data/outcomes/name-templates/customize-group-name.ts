import type { EventProbability } from '@/api/models/odds';
import type { EventSides, NameTemplateFlags } from '../../vocabulary/outcome-types';
import { renderMustacheTemplate } from './render';
import { getCompetitorsView, getParametersView } from './views';

/** Returns the title above a group of outcomes, such as "Period 2". */
export const customizeGroupName = (
  groupName: string,
  probabilities: readonly Pick<EventProbability, 'parameters'>[],
  { shouldCustomizeGroupName }: Pick<NameTemplateFlags, 'shouldCustomizeGroupName'>,
  eventCompetitors: EventSides,
): string => {
  if (!shouldCustomizeGroupName) return groupName;
  const parameters = probabilities.flatMap((probability) => probability.parameters ?? []);
  return renderMustacheTemplate(groupName, {
    ...getCompetitorsView(eventCompetitors),
    ...getParametersView(parameters),
  });
};
