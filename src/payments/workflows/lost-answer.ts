import type { Action } from '@reduxjs/toolkit';
import { call, delay, fork, put, race, select, take } from 'redux-saga/effects';
import { findAwaited, followOrder } from '@/account/orders/follow-order';
import type { Outcome } from '@/account/orders/hear-answer';
import { readListed } from '@/account/orders/look';
import type { Order } from '@/account/orders/order';
import { noteFate, readOrders, takeCharge } from '@/account/orders/sent-orders';
import { getErrors, getRequestError } from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type { NewWithdrawal, PaymentTransaction } from '@/api/models/payments';
import { selectCreatedWithdrawal } from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EWithdrawalProblem } from '../state/vocabulary';
import { tellFailure } from './tell-failure';
import { isOfKind, type Withdrawal, withdrawalOrders } from './withdrawal-orders';

type SentWithdrawal = Order<Withdrawal>;
type Found = Outcome<ItemList<PaymentTransaction>, PaymentTransaction>;

/** The user knows its sum and method, also if the list doesn't. */
const tellMade = ({ content }: SentWithdrawal, [listed]: readonly PaymentTransaction[] = []) => {
  const { amount, methodId } = content;
  return actions.createWithdrawalSuccess({ items: [{ createdAt: '', ...listed, amount, methodId }] });
};

/** Another tab may find it first: here, too, he was told otherwise. */
function* followWithdrawal(sent: SentWithdrawal) {
  const isIt = (action: Action) => actions.putWithdrawalRight.match(action) && action.payload === sent.id;
  const { found }: { found?: Found } = yield race({
    found: call(followOrder<Withdrawal, PaymentTransaction>, withdrawalOrders, sent),
    isTold: take(isIt),
  });
  if (!found) return;
  noteFate(withdrawalOrders, sent, found.own ? 'made' : 'missing');
  if (found.own) yield put(tellMade(sent, found.own));
}

/** Tells what became of a withdrawal, and looks on if that may have to be put right. */
export function* tellFate(sent: SentWithdrawal, { fate, answer, own, reason }: Found) {
  const { isNews, open } = noteFate(withdrawalOrders, sent, fate);
  const hasReason = fate === 'unsent' || (fate === 'refused' && !!getErrors(reason)?.length);
  if (!isNews) yield put(actions.allowCodeAgain());
  else if (fate === 'made') yield put(answer ? actions.createWithdrawalSuccess(answer) : tellMade(sent, own));
  else yield* tellFailure(hasReason ? getRequestError(reason) : { code: EWithdrawalProblem.NotMade });
  if (open) yield fork(followWithdrawal, open);
}

/**
 * The list, read at the last moment before the user's order leaves: whatever it shows isn't this one. Nothing if it shows
 * that he has the money already, of an order that was told as refused.
 */
export function* readEarlier({ accountId, ...wanted }: NewWithdrawal) {
  const content = { ...wanted, codeId: '' };
  const { orders, found, left }: Awaited<ReturnType<typeof readListed<Withdrawal, PaymentTransaction>>> =
    yield readListed(withdrawalOrders, { accountId, content });
  const { codeAskedAt = 0, codeFate }: ReturnType<typeof selectCreatedWithdrawal> =
    yield select(selectCreatedWithdrawal);
  // He has heard so while the list was on its way.
  if (codeFate === 'right') return undefined;
  const isEqual = isOfKind(wanted);
  const made = orders.find(({ id, content, told }) => {
    if (!told || !found.has(id) || !isEqual(content)) return false;
    // Another tab may have put it right after he had asked for this code.
    return told.as !== 'made' || (!!told.insteadOf && told.at > codeAskedAt);
  });
  if (!made) return left.filter(isEqual).map(withdrawalOrders.getId);
  noteFate(withdrawalOrders, made, 'made');
  yield put(actions.putWithdrawalRight(made.id));
  yield put(tellMade(made, found.get(made.id)));
  return undefined;
}

/** In milliseconds. */
const UNTIL_NEXT_LOOK = 1000;

const isAwaited = ({ id, accountId }: SentWithdrawal) =>
  readOrders(withdrawalOrders, accountId).some((order) => order.id === id && !order.told);

/** Tells what became of a withdrawal during which the last run of the app ended. */
export function* resumeWithdrawal(noted: SentWithdrawal) {
  const charge = takeCharge(withdrawalOrders, noted);
  if (!noted.told) {
    yield put(actions.loseWithdrawalAnswer());
    // The tab that has sent it may be open still, and looks on after it has told.
    const untilTold = call(function* () {
      while (isAwaited(noted)) yield delay(UNTIL_NEXT_LOOK);
    });
    yield race([charge, untilTold]);
    if (!isAwaited(noted)) yield put(actions.allowCodeAgain());
  }
  const sent: SentWithdrawal | undefined = yield charge;
  if (sent?.told) yield call(followWithdrawal, sent);
  else if (sent) yield* tellFate(sent, yield* findAwaited(withdrawalOrders, sent));
}
