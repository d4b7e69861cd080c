import { formatOdd } from '@/core/amounts/format';
import { BetType } from '@/core/wire';
import type { DisplayBet } from './display-bets';

/** "1.50", and "1.525" where the button that was pressed showed that. */
export const formatTakenOdd = (odd: number) => {
  const [shown, withHundredths] = [formatOdd(odd), formatOdd(odd, 2)];
  return Number(shown) === Number(withHundredths) ? withHundredths : shown;
};

/** That of several outcomes together was never on a button. */
export const formatBetOdd = ({ betType, coefficient }: Pick<DisplayBet, 'betType' | 'coefficient'>) =>
  betType === BetType.Ordinar ? formatTakenOdd(coefficient) : formatOdd(coefficient, 2);
