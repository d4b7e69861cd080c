import { getFirstError } from '@/api/errors';
import { formatAmount } from '@/core/amounts/format';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { selectAccountCurrencyData, selectCurrencyMinBet } from '@/sports-data/reference/account-currency';
import { notifyResult } from '../notifications/notify-result';
import { BASKET_ERROR_NOTIFICATION_PARAMS, unknown } from '../vocabulary/error-toasts';

/**
 * Notifies the user why the server refused a quick bet, which was placed by a long press on an odds button. Leaves out
 * hints that refer to the bet slip.
 */
export const notifyRefusal = (thrown: unknown, outcome: string) => {
  const code = getFirstError(thrown)?.code ?? '';
  const { get } = container.get(ILocalizationServiceTid);
  if (code === ErrorCode.BetsPayMaxExceeded) {
    notifyResult({ type: 'ERROR', iconName: 'Alert', title: get('bets pay max exceeded') }, outcome);
    return;
  }
  const toast = BASKET_ERROR_NOTIFICATION_PARAMS[code] ?? unknown;
  const currency = selectAccountCurrencyData(store.getState())?.symbol;
  const value = formatAmount({ value: selectCurrencyMinBet(store.getState()), currency });
  const isAboutSlip = code === ErrorCode.BetEventUndefined;
  const subtitle = isAboutSlip ? undefined : get(toast.subtitle, { value });
  notifyResult({ type: toast.type, iconName: toast.iconName, title: get(toast.title), subtitle }, outcome);
};
