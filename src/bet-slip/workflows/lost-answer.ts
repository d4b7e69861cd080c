import type { SagaReturnType } from 'redux-saga/effects';
import { call, delay, put, select } from 'redux-saga/effects';
import { selectAccountId } from '@/account/provider/selectors';
import type { Basket } from '@/api/models/basket';
import { selectStorage, storageProviderActions } from '@/core/storage';
import type { RootState } from '@/core/store';
import { jsonParse } from '@/core/utils/json';
import { getBasket } from '../server/basket';
import { getRequestError } from '../server/request-error';
import { basketProviderActions as actions } from '../state/slice';
import type { SubmittedBet } from '../state/state';
import { selectReadContext } from './read-basket';
import { reloadAccount, waitForNextTry } from './reload-account';

function* readBasketAtLast(): Generator<unknown, Basket> {
  for (let failures = 0; ; failures++) {
    try {
      const context = (yield select(selectReadContext)) as ReturnType<typeof selectReadContext>;
      const { data } = (yield call(getBasket, context)) as SagaReturnType<typeof getBasket>;
      return data;
    } catch (error) {
      yield put(actions.getBasketError(getRequestError(error)));
    }
    yield waitForNextTry(failures);
  }
}

const LOOK_AGAIN = 1000;

/**
 * Without the server's own answer nobody knows whether a bet was taken. It is never sent again: the server drops an
 * outcome that was bet on from the basket, so the basket tells. Until the given time it may still be busy with the bet.
 */
export function* learnWhetherTaken({ outcomeIds }: SubmittedBet, busyUntil: number) {
  yield put(actions.loseBetAnswer());
  while (true) {
    const basket: Basket = yield call(readBasketAtLast);
    const isTaken = !basket.outcomes.some(({ id }) => outcomeIds.includes(id));
    if (!isTaken) yield put(actions.getBasketSuccess(basket));
    if (isTaken || Date.now() >= busyUntil) {
      yield call(reloadAccount);
      return isTaken;
    }
    yield delay(LOOK_AGAIN);
  }
}

/** How long the server may work on a bet, whether or not somebody still waits for its answer. */
export const LONGEST_WORK = 10_000;

/** Outlives the app. */
const KEY = 'submittedBet';

interface KeptBet {
  bet: SubmittedBet;
  accountId: string;
  sentAt: number;
}

export const keepBet = (bet: SubmittedBet, accountId: string) =>
  put(storageProviderActions.setItem({ key: KEY, value: { bet, accountId, sentAt: Date.now() } }));

export const forgetBet = () => put(storageProviderActions.removeItem({ key: KEY }));

const selectKeptBet = (state: RootState) => {
  const kept = jsonParse(selectStorage(state)[KEY] ?? '') as Partial<KeptBet> | undefined;
  return kept?.bet?.outcomeIds && kept.accountId === selectAccountId(state) ? (kept as KeptBet) : undefined;
};

/** The bet during which the last run of the app ended, and whether it was taken. */
export function* findInterruptedBet() {
  const kept: KeptBet | undefined = yield select(selectKeptBet);
  if (!kept) return undefined;
  yield put(actions.resumeBet(kept.bet));
  const isTaken: boolean = yield call(learnWhetherTaken, kept.bet, kept.sentAt + LONGEST_WORK);
  return { isTaken };
}
