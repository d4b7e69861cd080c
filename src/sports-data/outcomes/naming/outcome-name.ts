import type { OutcomeCustomization, OutcomeType } from '@/api/models/markets';
import type { EventProbability } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import type { EventSides, PlayersMap } from '../../vocabulary/outcome-types';
import { renderMustacheTemplate } from '../name-templates/render';
import { getCompetitorsView, getParametersView } from '../name-templates/views';
import { passesFilters } from '../rules/parameter-filters';
import type { NamedMarket } from './named-market';
import { getOutcomeNameWithoutCustomization } from './parameters-name';
import { getTypeName } from './type-name';

interface NamedOutcome {
  eventProbability: Pick<EventProbability, 'outcomeTypeId' | 'parameters'>;
  market: NamedMarket;
  players: PlayersMap;
  templateId: string;
  outcomeType: Pick<OutcomeType, 'name' | 'shortName'>;
  eventCompetitors: EventSides;
  isShortNamed: boolean;
}

const matches = (
  { filteredBy }: OutcomeCustomization,
  { outcomeTypeId, parameters }: NamedOutcome['eventProbability'],
) =>
  (!filteredBy?.outcomeTypeId || filteredBy.outcomeTypeId === outcomeTypeId) &&
  passesFilters(parameters, filteredBy?.parameters);

/**
 * Returns the name that the server has defined for this outcome in its market. If several definitions match, the last
 * one is used.
 */
const findCustomText = ({ market, eventProbability, isShortNamed }: NamedOutcome) =>
  market.outcomeCustomizations
    ?.filter((customization) => matches(customization, eventProbability))
    .map(({ name, shortName }) => (isShortNamed ? shortName : name))
    .filter(Boolean)
    .at(-1);

export const getEventProbabilityOutcomeNameV3 = (outcome: NamedOutcome): string => {
  const { eventProbability, market, players, templateId, outcomeType, eventCompetitors, isShortNamed } =
    outcome;
  const outcomeTypeName = getTypeName(outcomeType, eventCompetitors, isShortNamed);

  const customText = findCustomText(outcome);
  if (!customText) {
    return getOutcomeNameWithoutCustomization({ eventProbability, templateId, outcomeTypeName, players });
  }
  if (!market.shouldCustomizeOutcomeName) return customText;

  const parameters = getParametersView(eventProbability.parameters);
  return renderMustacheTemplate(customText, {
    outcomeTypeName,
    ...getCompetitorsView(eventCompetitors),
    ...parameters,
    playerName: players[parameters[ParameterType.PlayerId] ?? '']?.name ?? '',
  });
};
