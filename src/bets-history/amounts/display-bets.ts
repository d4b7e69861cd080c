import type { Bet, BetOutcome } from '@/api/models/bets';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { getValues } from '@/core/store';
import { BetType } from '@/core/wire';
import { addPlayerNames } from '@/sports-data/players/player-names';
import type { PlayersMap } from '@/sports-data/vocabulary/outcome-types';

type NamedOutcome = ReturnType<typeof addPlayerNames<BetOutcome>>[number];

/**
 * A bet for display. An amount of 12.50 is stored as 12.5, not as 1250. Outcomes contain the names of players, such as
 * the scorer of a goal.
 */
export type DisplayBet = Omit<Bet, 'outcomes'> & { outcomes: NamedOutcome[] };

/** @kept This name was replaced by `addPlayerNames`, but other apps that share this code still use it. */
export { addPlayerNames as getEnrichBetsHistoryOutcomesWithPlayerNames };

/**
 * @kept Not used by this app, but by other apps that share this code. Returns copies of the bets whose outcomes also
 * contain the names of players, such as the scorer of a goal.
 */
export const getEnrichBetsHistoryBasketWithPlayerNames = <Record extends { outcomes: BetOutcome[] }>(
  records: readonly Record[],
  players?: PlayersMap,
) =>
  records.map((record) => ({
    ...record,
    outcomes: addPlayerNames(record.outcomes, players),
  }));

/**
 * Returns 0 if there is no odd for the whole bet. Each combination of a system bet has its own odd, and for casino
 * games the server may send none.
 */
const getShownOdd = ({ betType, coefficient, outcomes }: Bet) => {
  const isUnknown = Number.isNaN(coefficient) && !outcomes?.length;
  return betType === BetType.System || isUnknown ? 0 : coefficient;
};

export const getDisplayBet = (bet: Bet, players?: PlayersMap): DisplayBet => ({
  ...bet,
  bet: adjustAmountForFrontend(bet.bet),
  amount: adjustAmountForFrontend(bet.amount),
  coefficient: getShownOdd(bet),
  outcomes: addPlayerNames(bet.outcomes ?? [], players),
});

/** Returns the bets with these ids, in the same order. Leaves out bets that aren't loaded. */
export const getValuesBets = (
  ids: readonly string[],
  bets?: Record<string, Bet>,
  players?: PlayersMap,
): DisplayBet[] => getValues(ids, bets).map((bet) => getDisplayBet(bet, players));
