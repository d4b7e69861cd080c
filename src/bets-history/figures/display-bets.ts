import type { Bet, BetOutcome } from '@/api/models/bets';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { getValues } from '@/core/store';
import { BetType } from '@/core/wire';
import { addPlayerNames } from '@/sports-data/players/player-names';
import type { PlayersMap } from '@/sports-data/vocabulary/outcome-types';

type NamedOutcome = ReturnType<typeof addPlayerNames<BetOutcome>>[number];

/** A bet as cards show it, its amounts in currency units. */
export type DisplayBet = Omit<Bet, 'outcomes'> & { outcomes: NamedOutcome[] };

/** @kept */
export { addPlayerNames as getEnrichBetsHistoryOutcomesWithPlayerNames };

/** @kept */
export const getEnrichBetsHistoryBasketWithPlayerNames = <Record extends { outcomes: BetOutcome[] }>(
  records: readonly Record[],
  players?: PlayersMap,
) =>
  records.map((record) => ({
    ...record,
    outcomes: addPlayerNames(record.outcomes, players),
  }));

/** 0 where there is none: each combination of a system has its own, and of a bet on a game it may not be told. */
const getShownOdd = ({ betType, coefficient, outcomes }: Bet) => {
  const isUntold = Number.isNaN(coefficient) && !outcomes?.length;
  return betType === BetType.System || isUntold ? 0 : coefficient;
};

export const getDisplayBet = (bet: Bet, players?: PlayersMap): DisplayBet => ({
  ...bet,
  bet: adjustAmountForFrontend(bet.bet),
  amount: adjustAmountForFrontend(bet.amount),
  coefficient: getShownOdd(bet),
  outcomes: addPlayerNames(bet.outcomes ?? [], players),
});

/** Those of the bets that are there, in the order of the ids. */
export const getValuesBets = (
  ids: readonly string[],
  bets?: Record<string, Bet>,
  players?: PlayersMap,
): DisplayBet[] => getValues(ids, bets).map((bet) => getDisplayBet(bet, players));
