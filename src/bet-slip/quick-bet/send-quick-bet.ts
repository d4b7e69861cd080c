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
import { readIsConnected } from '@/platform/network';
import { selectAccountCurrencyData } from '@/sports-data/reference/account-currency';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { tellOffline } from '../notifications/tell-offline';
import { tellUnanswered } from '../notifications/tell-unanswered';
import { hasServerFailed, isRefusal } from '../server/is-refusal';
import { hasToast } from '../vocabulary/error-toasts';
import { basketApi } from './basket-api';
import { tellRefusal } from './tell-refusal';

const tellPlaced = (amount: number) => {
  const { get } = container.get(ILocalizationServiceTid);
  const currency = selectAccountCurrencyData(store.getState())?.symbol;
  container.get(IToastNotificationStoreTid).addNotification({
    title: get('bet successfully placed'),
    subtitle: get('ordinar amount', { amount: formatAmount({ value: amount, currency }) }),
    type: 'SUCCESS',
  });
};

/** A server that failed may have taken the bet before, unless it tells why not. */
const isSurelyRefused = (error: unknown) =>
  isRefusal(error) && (!hasServerFailed(error) || hasToast(getFirstError(error)?.code ?? ''));

/** Places a single bet at once. The slip takes no part in it. The amount is in units of the currency. */
export const sendQuickBet = async (outcome: NewBetOutcome, amount: number, saveAny: BetSaveAny) => {
  const bet = adjustAmountForBackend(amount);
  const accountId = selectAccountId(store.getState());
  if (!(bet > 0) || !accountId) return;
  if (!(await readIsConnected())) {
    tellOffline();
    return;
  }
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
  // Somebody else may have signed in meanwhile.
  if (selectAccountId(store.getState()) !== accountId) return;
  if (!error) tellPlaced(amount);
  else if (isSurelyRefused(error)) tellRefusal(error);
  else tellUnanswered();
};
