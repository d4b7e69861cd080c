import type { EventProbability } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import type { PlayersMap } from '../../vocabulary/outcome-types';
import { getParametersView } from '../name-templates/views';
import { scoreOf, transformParamValue } from '../rules/parameter-texts';

/**
 * Types of parameters whose value can follow the name of an outcome, as in "Over (2.5)". Only the first one that the
 * outcome has is used.
 */
const NAMED_PARAMETERS = [
  ParameterType.Value,
  ParameterType.GoalsRange,
  ParameterType.TimeRange,
  ParameterType.PointRange,
  ParameterType.Range,
  ParameterType.ExactGoals,
  ParameterType.Exact,
  ParameterType.WinningMargin,
];

/**
 * Returns the default name of an outcome: a score such as "2:1", a player, or a text such as "Over (2.5)". Only used if
 * the outcome's market doesn't define another name.
 */
export const getOutcomeNameWithoutCustomization = ({
  eventProbability: { parameters },
  templateId,
  outcomeTypeName,
  players,
}: {
  eventProbability: Pick<EventProbability, 'parameters'>;
  templateId: string;
  outcomeTypeName: string;
  players: PlayersMap;
}): string => {
  if (!parameters?.length) return outcomeTypeName;
  const values = getParametersView(parameters);
  const { HomeScore, AwayScore, HalfHomeScore, HalfAwayScore, PlayerId } = ParameterType;

  for (const [home, away] of [
    [HomeScore, AwayScore],
    [HalfHomeScore, HalfAwayScore],
  ] as const) {
    if (home in values && away in values) return scoreOf(values[home] ?? '', values[away] ?? '');
  }
  if (PlayerId in values) return players[values[PlayerId] ?? '']?.name ?? '';

  const named = NAMED_PARAMETERS.find((type) => type in values);
  if (!named) return outcomeTypeName;
  const value = values[named] ?? '';
  const text = named === ParameterType.Value ? transformParamValue(value, templateId) : value;
  return outcomeTypeName ? `${outcomeTypeName.trim()} ${text}` : text;
};
