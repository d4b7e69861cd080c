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

/** Gives an outcome the names of the players that it is about. */
export const withPlayerNames = <Outcome extends { parameters?: OutcomeParameter[] }>(
  outcome: Outcome,
  players: PlayersMap = {},
): Outcome & WithPlayerNames => ({
  ...outcome,
  parameters: outcome.parameters?.map((parameter) => withPlayerName(parameter, players)),
});

export const addPlayerNames = <Outcome extends { parameters?: OutcomeParameter[] }>(
  outcomes: readonly Outcome[],
  players?: PlayersMap,
) => outcomes.map((outcome) => withPlayerNames(outcome, players));

/** @kept The same list while no player is known. */
export const getEventProbabilitiesEnrichedWithPlayerNames = ({
  eventProbabilities,
  playersMap,
}: {
  eventProbabilities: readonly EventProbability[];
  playersMap: PlayersMap;
}): readonly (EventProbability & WithPlayerNames)[] =>
  Object.keys(playersMap).length > 0 ? addPlayerNames(eventProbabilities, playersMap) : eventProbabilities;
