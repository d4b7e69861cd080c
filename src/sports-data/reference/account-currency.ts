import { selectAccountCurrencyId } from '@/account/provider/selectors';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { type RootState, useAppSelector } from '@/core/store';
import { selectSystemCurrencies } from './selectors';

const selectSystemCurrency = (state: RootState) => {
  const id = selectAccountCurrencyId(state);
  return id ? selectSystemCurrencies(state)[id] : undefined;
};

export const selectAccountCurrencyData = (state: RootState) => selectSystemCurrency(state)?.currency;

/** True while the account's currency is unknown, because the server's list of currencies hasn't loaded yet. */
export const selectIsAccountCurrencyAwaited = (state: RootState) =>
  !!selectAccountCurrencyId(state) && Object.keys(selectSystemCurrencies(state)).length === 0;

/**
 * Returns the smallest allowed stake in the account's currency, for example in euros, not in cents. Returns 0 if it
 * isn't known.
 */
export const selectCurrencyMinBet = (state: RootState) =>
  adjustAmountForFrontend(selectSystemCurrency(state)?.min_bet ?? 0);

/**
 * Returns the most that a bet can win in the account's currency, for example in euros, not in cents. Returns 0 if it
 * isn't known.
 */
export const selectCurrencyMaxPayout = (state: RootState) =>
  adjustAmountForFrontend(selectSystemCurrency(state)?.max_payout ?? 0);

/** Returns the symbol of the account's currency, which appears next to amounts. */
export const useGetCurrencyIcon = () => useAppSelector((state) => selectAccountCurrencyData(state)?.symbol);
