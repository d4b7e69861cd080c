import { selectLoyaltyById, selectLoyaltyCurrencyRestrictionById } from '@/account/provider/selectors';
import { useAppSelector } from '@/core/store';
import { selectCurrencyMaxPayout, useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import type { DisplayBet } from '../figures/display-bets';
import { getBetAmountFormatted } from '../figures/wins';

/** Returns the formatted win of a bet (possible or paid) and the currency sign. */
export const useBetAmount = (bet: DisplayBet) => {
  const currencyIcon = useGetCurrencyIcon();
  const largestPayout = useAppSelector(selectCurrencyMaxPayout);
  const couponLoyalty = useAppSelector((state) => selectLoyaltyById(state, bet.appliedCouponId));
  const loyaltyCurrencyRestriction = useAppSelector((state) =>
    selectLoyaltyCurrencyRestrictionById(state, bet.appliedCouponId),
  );
  return {
    currencyIcon,
    betAmountFormatted: getBetAmountFormatted({
      bet,
      couponLoyalty,
      loyaltyCurrencyRestriction,
      currencyIcon,
      largestPayout,
    }),
  };
};
