import { selectAccountCurrencyId } from '@/account/provider/selectors';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { type RootState, useAppSelector } from '@/core/store';
import { selectSystemCurrencies } from './selectors';

const selectSystemCurrency = (state: RootState) => {
  const id = selectAccountCurrencyId(state);
  return id ? selectSystemCurrencies(state)[id] : undefined;
};

export const selectAccountCurrencyData = (state: RootState) => selectSystemCurrency(state)?.currency;

/** The server's currencies are still to come. */
export const selectIsAccountCurrencyAwaited = (state: RootState) =>
  !!selectAccountCurrencyId(state) && Object.keys(selectSystemCurrencies(state)).length === 0;

/** The smallest stake, in units of the account's currency; 0 while it isn't known. */
export const selectCurrencyMinBet = (state: RootState) =>
  adjustAmountForFrontend(selectSystemCurrency(state)?.min_bet ?? 0);

/** The most that a bet can win, in units of the account's currency; 0 while it isn't known. */
export const selectCurrencyMaxPayout = (state: RootState) =>
  adjustAmountForFrontend(selectSystemCurrency(state)?.max_payout ?? 0);

/** The symbol to write beside amounts. */
export const useGetCurrencyIcon = () => useAppSelector((state) => selectAccountCurrencyData(state)?.symbol);
