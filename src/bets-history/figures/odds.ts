import { formatOdd } from '@/core/amounts/format';
import { BetType } from '@/core/wire';
import type { DisplayBet } from './display-bets';

/** Formats odds as the pressed button has shown them: "1.50" or "1.525". */
export const formatTakenOdd = (odd: number) => {
  const [shown, withHundredths] = [formatOdd(odd), formatOdd(odd, 2)];
  return Number(shown) === Number(withHundredths) ? withHundredths : shown;
};

/** Formats the odds of a bet. Combined odds have two decimals, because no button has shown them. */
export const formatBetOdd = ({ betType, coefficient }: Pick<DisplayBet, 'betType' | 'coefficient'>) =>
  betType === BetType.Ordinar ? formatTakenOdd(coefficient) : formatOdd(coefficient, 2);
