import { selectAccount, selectIsUserAwaited } from '@/account/provider/selectors';
import { selectSettingsDataProp } from '@/account/settings/selectors';
import { formatAmount, formatAmountWithCurrencyFirst, UNREADABLE } from '@/core/amounts/format';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { useAppSelector } from '@/core/store';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';

export const HIDDEN_AMOUNT = '***';

export const useIsBalanceHidden = () =>
  useAppSelector((state) => !!selectSettingsDataProp(state, 'balanceHidden'));

/**
 * Formats the available amount of the account, and the amount that is reserved for unfinished withdrawals. If the user
 * hides the balance, only the available amount is hidden. Both texts are empty while the account is loading, and "0"
 * for guests.
 */
export const useBalanceFormatter = (isCurrencyFirst?: boolean) => {
  const account = useAppSelector(selectAccount);
  const isAwaited = useAppSelector(selectIsUserAwaited);
  const isHidden = useIsBalanceHidden();
  const currency = useGetCurrencyIcon();
  if (!account?.id) {
    const none = isAwaited ? '' : '0';
    return { availableBalance: none, reservedBalance: none };
  }
  const format = isCurrencyFirst ? formatAmountWithCurrencyFirst : formatAmount;
  return {
    availableBalance: isHidden
      ? HIDDEN_AMOUNT
      : format({ value: account.balance, currency, placeholder: UNREADABLE }),
    reservedBalance: format({
      value: adjustAmountForFrontend(account.reserved),
      currency,
      placeholder: UNREADABLE,
    }),
  };
};
