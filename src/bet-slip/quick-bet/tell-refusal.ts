import { getFirstError } from '@/api/errors';
import { formatAmount } from '@/core/amounts/format';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { selectAccountCurrencyData, selectCurrencyMinBet } from '@/sports-data/reference/account-currency';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { BASKET_ERROR_NOTIFICATION_PARAMS } from '../vocabulary/error-toasts';
import { tellError } from './tell-error';

/** Why the server refused a bet. What the slip's texts say about its stake fields and events is no help here. */
export const tellRefusal = (thrown: unknown) => {
  const code = getFirstError(thrown)?.code ?? '';
  const { get } = container.get(ILocalizationServiceTid);
  const { addNotification } = container.get(IToastNotificationStoreTid);
  const toast = BASKET_ERROR_NOTIFICATION_PARAMS[code];
  if (code === ErrorCode.BetsPayMaxExceeded) {
    addNotification({ type: 'ERROR', iconName: 'Alert', title: get('bets pay max exceeded') });
  } else if (toast) {
    const { type, iconName, title, subtitle } = toast;
    const currency = selectAccountCurrencyData(store.getState())?.symbol;
    const value = formatAmount({ value: selectCurrencyMinBet(store.getState()), currency });
    const isAboutSlip = code === ErrorCode.BetEventUndefined;
    addNotification({
      type,
      iconName,
      title: get(title),
      subtitle: isAboutSlip ? undefined : get(subtitle, { value }),
    });
  } else {
    tellError();
  }
};
