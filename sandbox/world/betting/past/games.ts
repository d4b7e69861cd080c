import type { Account, GameVendor } from '../../types';
import type { NewBet } from '../bet-book';

const HOUR = 3_600_000;

const vendors: readonly GameVendor[] = [
  'BET_GAMES',
  'LIVE_GAMES',
  'SPORT_GAMES',
  'TURBO_GAMES',
  'TWAIN_SPORT',
];

/** Returns two bets for each game vendor: one that was won, and one that was lost. */
export const gameBets = (account: Account, midnight: number): NewBet[] =>
  vendors.flatMap((vendor, index) =>
    [true, false].map((isWon): NewBet => {
      const stake = 20_000 + 5_000 * index;
      const odd = isWon ? 1.8 + index / 4 : 0;
      return {
        accountId: account.id,
        vendor,
        type: 'ORDINAR',
        systemSize: 0,
        status: isWon ? 'WON' : 'LOST',
        stake,
        fromBonus: false,
        odd,
        amount: Math.round(stake * odd),
        placedAt: midnight - (index * 48 + (isWon ? 1 : 3)) * HOUR,
        legs: [],
        omitsOutcomes: !isWon,
      };
    }),
  );
