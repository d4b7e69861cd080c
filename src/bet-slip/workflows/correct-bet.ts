import { accountProviderActions } from '@/account/provider/slice';
import { call, delay, put, select } from '@/core/store/effects';
import { isInDoubt, type OrderDraft, type OrderResult } from '@/orders/order';
import { followOrder } from '@/orders/place-order';
import { readOrder, readOrders } from '@/orders/sent-orders';
import { selectAccountCurrencyData } from '@/sports-data/reference/account-currency';
import { notifyNotPlaced, notifyPlaced } from '../notifications/notify-result';
import { betOrders, checkRefusal } from '../orders/bet-orders';
import type { SentBet, SubmittedBet } from '../orders/submitted-bet';
import { selectIsBetUnderWay } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import { waitForBetEnd } from './waits';

/**
 * Tells the user whether a bet was accepted, and updates the balance. Usually called after a lost response, when the
 * app has looked for the bet in the server's list of bets.
 */
export function* notifyFromList(
  isPlaced: boolean,
  { content, sentAt }: OrderDraft<SubmittedBet> & Partial<SentBet>,
) {
  const { expectBalanceChange, getDefaultAccount } = accountProviderActions;
  yield put(isPlaced ? expectBalanceChange() : getDefaultAccount());
  const currency = yield* select(selectAccountCurrencyData);
  yield call(isPlaced ? notifyPlaced : notifyNotPlaced, content, currency?.symbol, sentAt);
}

/**
 * If the app can't tell whether a bet was accepted, the user may place the same bet again. Returns these repeated bets.
 */
const findRepetitions = ({ told, accountId, content }: SentBet) =>
  readOrders(betOrders, accountId).filter(
    (other) => told && other.sentAt > told.at && betOrders.isSame(content, other.content),
  );

/**
 * Returns whether to tell the user that a bet wasn't placed. Returns false if the user has repeated the bet
 * successfully, because the message would seem to be about the repetition. Waits until the result of the repetition is
 * known.
 */
function* shouldReportFailure(bet: SentBet) {
  const isAwaited = ({ told }: SentBet) => !told || (isInDoubt(told.as) && !told.isClosed);
  while (findRepetitions(bet).some(isAwaited)) yield delay(1000);
  // Read the bet's status again. While this function was waiting, the app may have learnt that the server accepted the
  // bet.
  const isPlaced = readOrder(betOrders, bet)?.told?.as === 'made';
  return !isPlaced && !findRepetitions(bet).some((other) => other.told?.as === 'made');
}

/**
 * If the app got no response to a bet, for example because it was restarted, tells the user later whether the bet was
 * accepted.
 */
export const betsInBackground = {
  *correct(result: OrderResult, sent: SentBet) {
    // The user was already told that the result is unclear.
    if (isInDoubt(checkRefusal(result, sent))) return;
    if (result.orderStatus !== 'made') {
      if (yield* shouldReportFailure(sent)) yield call(notifyFromList, false, sent);
      return;
    }
    yield put(actions.correctBetResult(sent));
    yield call(notifyFromList, true, sent);
    yield call(waitForBetEnd);
    yield put(actions.removePlacedBet(sent.content));
  },

  *resume(sent: SentBet) {
    const isUnderWay = yield* select(selectIsBetUnderWay);
    const isOfSlip = sent.content.outcomeIds.length > 0;
    const isInBackground = isUnderWay || !isOfSlip;
    yield put(isInBackground ? followOrder({ kind: betOrders.name, order: sent }) : actions.resumeBet(sent));
  },
};
