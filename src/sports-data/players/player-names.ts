import type { EventProbability, OutcomeParameter } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';
import type { PlayersMap } from '../vocabulary/outcome-types';

interface WithPlayerNames {
  parameters?: (OutcomeParameter & { playerName?: string })[];
}

const withPlayerName = (parameter: OutcomeParameter, players: PlayersMap) => {
  const player = parameter.type === ParameterType.PlayerId ? players[parameter.value] : undefined;
  return player ? { ...parameter, playerName: player.name } : parameter;
};

/** Gives outcomes the names of the players that they are about. */
export const addPlayerNames = <Outcome extends { parameters?: OutcomeParameter[] }>(
  outcomes: readonly Outcome[],
  players: PlayersMap = {},
): (Outcome & WithPlayerNames)[] =>
  outcomes.map((outcome) => ({
    ...outcome,
    parameters: outcome.parameters?.map((parameter) => withPlayerName(parameter, players)),
  }));

/** @kept */
export const getEventProbabilitiesEnrichedWithPlayerNames = ({
  eventProbabilities,
  playersMap,
}: {
  eventProbabilities: readonly EventProbability[];
  playersMap: PlayersMap;
}) => addPlayerNames(eventProbabilities, playersMap);
