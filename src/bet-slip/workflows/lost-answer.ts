import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, select } from 'redux-saga/effects';
import { followOrder } from '@/account/orders/follow-order';
import { noteFate, takeCharge } from '@/account/orders/sent-orders';
import { accountProviderActions } from '@/account/provider/slice';
import { selectAccountCurrencyData } from '@/sports-data/reference/account-currency';
import { tellNotPlaced, tellPlaced } from '../notifications/tell-whether-placed';
import { betOrders } from '../orders/bet-orders';
import { selectIsBetUnderWay } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import type { SentBet } from '../state/state';
import { waitForBetEnd } from './waits';

/** Nobody has told what the bet did to the balance. */
export function* tellFromList(tell: typeof tellPlaced, { content }: SentBet) {
  yield put(accountProviderActions.getDefaultAccount());
  const currency: ReturnType<typeof selectAccountCurrencyData> = yield select(selectAccountCurrencyData);
  yield call(tell, content, currency?.symbol);
}

/** The bet was placed, and the user has been told something else. */
export function* putRight(sent: SentBet) {
  yield put(actions.putBetRight(sent));
  yield call(tellFromList, tellPlaced, sent);
  yield call(waitForBetEnd);
  yield put(actions.removePlacedBet(sent.content));
}

/** Looks on while the user does something else, and puts right what he has been told. */
export function* followBetSaga({ payload: sent }: PayloadAction<SentBet>) {
  const { fate } = yield* followOrder(betOrders, sent);
  const { isNews } = noteFate(betOrders, sent, fate === 'made' ? 'made' : 'missing');
  if (isNews && fate === 'made') yield call(putRight, sent);
  if (isNews && fate === 'missing') yield call(tellFromList, tellNotPlaced, sent);
}

export function* resumeBet(noted: SentBet) {
  const sent: SentBet | undefined = yield takeCharge(betOrders, noted);
  if (!sent) return;
  const isUnderWay: boolean = yield select(selectIsBetUnderWay);
  const isOfSlip = sent.content.outcomeIds.length > 0;
  yield put(sent.told || isUnderWay || !isOfSlip ? actions.followBet(sent) : actions.resumeBet(sent));
}
