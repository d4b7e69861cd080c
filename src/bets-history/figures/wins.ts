import type { AppliedCoupon, CurrencyRestriction } from '@/api/models/coupons';
import { capWin, toWholeHundredths } from '@/bet-slip/rules/wins';
import { formatAmount, UNREADABLE } from '@/core/amounts/format';
import { BetStatus, BetType, CouponPayoutType } from '@/core/wire';
import type { DisplayBet } from './display-bets';

/** Which odds a possible win is counted with. */
export const ECoefficientType = { BONUS_WALLET: 'bonusWallet', DEFAULT: 'default' } as const;

type Staked = Pick<DisplayBet, 'coefficient' | 'bet'>;

export const getPossibleWinSum = ({ coefficient, bet }: Staked) =>
  coefficient ? (bet * coefficient).toFixed(0) : 0;

/** Rounded as the server pays it. */
export const getCommonPossibleWinSum = ({ coefficient, bet }: Staked) => toWholeHundredths(bet * coefficient);

type Restriction = Partial<Pick<CurrencyRestriction, 'maxPayout'>> | null;

/** By what the coupon pays. Its stake stays with the house. */
export const getBonusCouponPossibleWinSum = (
  bet: number,
  coefficient: number,
  restriction?: Restriction,
): Record<CouponPayoutType, number> => {
  const win = coefficient === 0 ? 0 : toWholeHundredths(bet * (coefficient - 1));
  return {
    [CouponPayoutType.CouponPayout]: bet,
    [CouponPayoutType.WinAmount]: Math.min(win, restriction?.maxPayout || win),
    [CouponPayoutType.Unknown]: 0,
  };
};

interface BetAndCoupon {
  bet: Staked & Pick<DisplayBet, 'bonusWallet' | 'appliedCouponId'>;
  /** The coupon that paid the stake, while the account has it. */
  couponLoyalty?: { coupon: Pick<AppliedCoupon['coupon'], 'payout_type'> };
  loyaltyCurrencyRestriction?: Restriction;
  currencyIcon?: string;
  /** Of the currency; 0 while it isn't known. */
  largestPayout?: number;
}

/** What a running bet can win, as text. */
export const countPossibleWinSum = ({
  bet,
  couponLoyalty,
  loyaltyCurrencyRestriction,
  currencyIcon,
  largestPayout = 0,
}: BetAndCoupon) => {
  const coefficients = {
    // A stake from the bonus stays with the house.
    [ECoefficientType.BONUS_WALLET]: bet.coefficient > 0 ? bet.coefficient - 1 : bet.coefficient,
    [ECoefficientType.DEFAULT]: bet.coefficient,
  };
  const coefficient =
    coefficients[bet.bonusWallet ? ECoefficientType.BONUS_WALLET : ECoefficientType.DEFAULT];
  const isOfCoupon = !!bet.appliedCouponId && !!couponLoyalty;
  const wins: Partial<Record<string, number>> = isOfCoupon
    ? getBonusCouponPossibleWinSum(bet.bet, coefficient, loyaltyCurrencyRestriction)
    : {};
  const value = isOfCoupon
    ? wins[couponLoyalty.coupon.payout_type ?? '']
    : getCommonPossibleWinSum({ bet: bet.bet, coefficient });
  const promised = value === undefined ? value : capWin(value, largestPayout);
  return formatAmount({ value: promised, currency: currencyIcon, placeholder: UNREADABLE });
};

/** The combinations of a system that will win aren't known before its end. */
export const getIsBetWithCurrentSystem = ({ betType, status }: Pick<DisplayBet, 'betType' | 'status'>) =>
  betType === BetType.System && status === BetStatus.Current;

export const getIsHideAmountForTypes = (
  bet: Pick<DisplayBet, 'betType' | 'status'>,
): Partial<Record<BetType, boolean>> => ({ [BetType.System]: getIsBetWithCurrentSystem(bet) });

/** What a bet brings or brought. The one text for it on every card. */
export const getBetAmountFormatted = (
  figures: BetAndCoupon & { bet: Pick<DisplayBet, 'betType' | 'status' | 'amount'> },
): string | null => {
  const { bet, currencyIcon } = figures;
  if (getIsHideAmountForTypes(bet)[bet.betType]) return null;
  if (bet.status === BetStatus.Current) return countPossibleWinSum(figures);
  // It may be running still: a 0 would call it lost.
  if (bet.status === BetStatus.Unknown && !bet.amount) return UNREADABLE;
  return formatAmount({ value: bet.amount, currency: currencyIcon, placeholder: UNREADABLE });
};
