import type { Bet, BetOutcome } from '@/api/models/bets';
import type { OutcomeParameter } from '@/api/models/odds';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { getValues } from '@/core/store';
import { BetType, ParameterType } from '@/core/wire';
import type { PlayersMap } from '@/sports-data/vocabulary/outcome-types';

type NamedParameter = OutcomeParameter & { playerName?: string };
type NamedOutcome = BetOutcome & { parameters?: NamedParameter[] };

/** A bet as cards show it, its amounts in currency units. */
export type DisplayBet = Omit<Bet, 'outcomes'> & { outcomes: NamedOutcome[] };

const withPlayerName = (parameter: OutcomeParameter, players: PlayersMap): NamedParameter => {
  const player = parameter.type === ParameterType.PlayerId ? players[parameter.value] : undefined;
  return player ? { ...parameter, playerName: player.name } : parameter;
};

export const getEnrichBetsHistoryOutcomesWithPlayerNames = (
  outcomes: readonly BetOutcome[],
  players: PlayersMap = {},
): NamedOutcome[] =>
  outcomes.map((outcome) => ({
    ...outcome,
    parameters: outcome.parameters?.map((parameter) => withPlayerName(parameter, players)),
  }));

/** @kept */
export const getEnrichBetsHistoryBasketWithPlayerNames = <Record extends { outcomes: BetOutcome[] }>(
  records: readonly Record[],
  players?: PlayersMap,
) =>
  records.map((record) => ({
    ...record,
    outcomes: getEnrichBetsHistoryOutcomesWithPlayerNames(record.outcomes, players),
  }));

export const getDisplayBet = (bet: Bet, players?: PlayersMap): DisplayBet => ({
  ...bet,
  bet: adjustAmountForFrontend(bet.bet),
  amount: adjustAmountForFrontend(bet.amount),
  // Each combination of a system has odds of its own.
  coefficient: bet.betType === BetType.System ? 0 : bet.coefficient,
  outcomes: getEnrichBetsHistoryOutcomesWithPlayerNames(bet.outcomes ?? [], players),
});

/** Those of the bets that are there, in the order of the ids. */
export const getValuesBets = (
  ids: readonly string[],
  bets?: Record<string, Bet>,
  players?: PlayersMap,
): DisplayBet[] => getValues(ids, bets).map((bet) => getDisplayBet(bet, players));
