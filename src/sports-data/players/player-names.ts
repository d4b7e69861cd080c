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

/** Adds the names of its players to an outcome. */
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

/** @kept Not used by this app, but by other apps that share this code and add the names of players to odds. */
export const getEventProbabilitiesEnrichedWithPlayerNames = ({
  eventProbabilities,
  playersMap,
}: {
  eventProbabilities: readonly EventProbability[];
  playersMap: PlayersMap;
}): readonly (EventProbability & WithPlayerNames)[] =>
  Object.keys(playersMap).length > 0 ? addPlayerNames(eventProbabilities, playersMap) : eventProbabilities;
