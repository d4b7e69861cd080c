import { selectAccountId } from '@/account/provider/selectors';
import { getFirstError } from '@/api/errors';
import type { NewBetOutcome } from '@/api/models/bets';
import { formatAmount } from '@/core/amounts/format';
import { adjustAmountForBackend } from '@/core/amounts/hundredths';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { BetCreationMethod, type BetSaveAny, BetType } from '@/core/wire';
import { selectCurrentLangCode } from '@/localization/languages';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { selectAccountCurrencyData } from '@/sports-data/reference/account-currency';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { basketApi } from './basket-api';
import { tellError } from './tell-error';

/** What the answer tells about the bet. Without one nobody knows: the bets history will show it. */
const tellResult = (amount: number, error?: unknown) => {
  const { get } = container.get(ILocalizationServiceTid);
  const { addNotification } = container.get(IToastNotificationStoreTid);
  if (!error) {
    const currency = selectAccountCurrencyData(store.getState())?.symbol;
    addNotification({
      title: get('bet successfully placed'),
      subtitle: get('ordinar amount', { amount: formatAmount({ value: amount, currency }) }),
      type: 'SUCCESS',
    });
  } else if (getFirstError(error)) {
    tellError();
  } else {
    addNotification({
      title: get('the bet is accepting'),
      subtitle: `${get('the results can be found in')} ${get('the history of bets')}`,
      iconName: 'LoaderLine',
      type: 'WARNING',
    });
  }
};

/** Places a single bet at once. The slip takes no part in it. The amount is in units of the currency. */
export const sendQuickBet = async (outcome: NewBetOutcome, amount: number, saveAny: BetSaveAny) => {
  const bet = adjustAmountForBackend(amount);
  const accountId = selectAccountId(store.getState());
  if (!(bet > 0) || !accountId) return;
  container.get(IToastNotificationStoreTid).addNotification({
    title: container.get(ILocalizationServiceTid).get('bets are being accepted'),
    iconName: 'LoaderLine',
    type: 'DEFAULT',
  });
  const newBetList = {
    items: [{ outcomes: [outcome], bet, systemSize: 0, betType: BetType.Ordinar, bonusWallet: false }],
    saveAny,
    betCreationMethod: BetCreationMethod.QuickBet,
    accountId,
  };
  const request = { newBetList, locale: selectCurrentLangCode(store.getState()) };
  const { error } = await store.dispatch(basketApi.endpoints.makeBet.initiate(request));
  tellResult(amount, error);
};
