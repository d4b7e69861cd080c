import type { EventProbability } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import type { PlayersMap } from '../../vocabulary/outcome-types';
import { getParametersView } from '../name-templates/views';
import { scoreOf, transformParamValue } from '../rules/parameter-texts';

/** Returns the name of an outcome, such as "Over 2.5". */
export const getEventProbabilityOutcomeNameV2 = ({
  eventProbability,
  name,
  templateId,
  players,
}: {
  eventProbability: Pick<EventProbability, 'parameters'>;
  /** The name without the number, such as "Over" for "Over 2.5". */
  name: string;
  templateId: string;
  players: PlayersMap;
}): string => {
  const values = getParametersView(eventProbability.parameters);
  const { HomeScore, AwayScore, Value, GoalsRange, PlayerId } = ParameterType;
  if (HomeScore in values && AwayScore in values)
    return scoreOf(values[HomeScore] ?? '', values[AwayScore] ?? '');
  if (Value in values) return `${name} ${transformParamValue(values[Value] ?? '', templateId)}`;
  if (GoalsRange in values) return values[GoalsRange] ?? '';
  if (PlayerId in values) return players[values[PlayerId] ?? '']?.name ?? '';
  return name;
};
