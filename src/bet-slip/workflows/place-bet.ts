import type { UnknownAction } from '@reduxjs/toolkit';
import { call, delay, fork, put, select, take } from 'redux-saga/effects';
import { awaitFate, findAwaited } from '@/account/orders/follow-order';
import { hearAnswer, type Outcome } from '@/account/orders/hear-answer';
import { noteFate } from '@/account/orders/sent-orders';
import { selectAccountBalance, selectAccountBonus } from '@/account/provider/selectors';
import { accountProviderActions } from '@/account/provider/slice';
import { getErrorOrUnknown, getRequestError } from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import { isFeatureFlagEnabledSaga, selectConfig } from '@/core/config';
import { ErrorCode } from '@/core/wire';
import { readIsConnected } from '@/platform/network';
import { tellOffline } from '../notifications/tell-offline';
import { tellUnanswered } from '../notifications/tell-unanswered';
import { tellNotPlaced } from '../notifications/tell-whether-placed';
import { betOrders, noteBet } from '../orders/bet-orders';
import { selectBasketBonusWallet } from '../selectors/slip';
import { selectCurrentBetAmount, selectIsStakeWrong } from '../selectors/stakes';
import { makeBet } from '../server/bets';
import { basketProviderActions as actions } from '../state/slice';
import type { SentBet } from '../state/state';
import { basketValidation } from '../validation/basket-validation';
import { EAllBasketErrors } from '../vocabulary/errors';
import { buildBet } from './build-bet';
import { putRight, tellFromList } from './lost-answer';
import { tellErrors } from './tell-refusal';

type BuiltBet = ReturnType<typeof buildBet>;
type Answer = ReturnType<typeof makeBet>;
type Word = Outcome<unknown, Bet>;

function* sendBet(bet: BuiltBet, request: Answer, sent: SentBet): Generator<unknown, Word> {
  const stake: number = bet.newBetList.appliedCouponId ? 0 : yield select(selectCurrentBetAmount);
  const bonusWallet: boolean = yield select(selectBasketBonusWallet);
  const selectWallet = bonusWallet ? selectAccountBonus : selectAccountBalance;
  const { updateBalance } = accountProviderActions;
  yield put(updateBalance({ adjustment: -stake, bonusWallet }));
  const left: number = yield select(selectWallet);
  const word = yield* awaitFate(betOrders, sent, request, () => put(actions.loseBetAnswer()));
  const isRefused = word.fate === 'refused' || word.fate === 'unsent';
  // What the server has told meanwhile never was without the stake.
  const isStillLeft = ((yield select(selectWallet)) as number) === left;
  if (isRefused && isStillLeft) yield put(updateBalance({ adjustment: stake, bonusWallet }));
  return word;
}

function* celebrate() {
  yield put(actions.setShowMakeBasketSuccessMessage(true));
  yield put(actions.makeBetSuccess());
  const { BASKET_SUCCESS_SWITCH_DELAY }: ReturnType<typeof selectConfig> = yield select(selectConfig);
  yield delay(BASKET_SUCCESS_SWITCH_DELAY);
  yield put(accountProviderActions.fetchLoyalty());
  const isKept: boolean = yield call(isFeatureFlagEnabledSaga, 'SKIP_RESET_BASKET_STATE');
  if (!isKept) yield put(actions.resetState({ saveUnSubmittedOutcomes: true }));
  yield put(actions.setShowMakeBasketSuccessMessage(false));
}

function* endBet({ fate, reason }: Word, sent: SentBet) {
  const { isNews, open } = noteFate(betOrders, sent, fate);
  if (open) yield put(actions.followBet(open));
  if (!isNews) {
    yield put(actions.stopMakingBet());
  } else if (fate === 'made') {
    yield call(celebrate);
  } else if (fate === 'missing') {
    yield put(actions.stopMakingBet());
    yield call(tellFromList, tellNotPlaced, sent);
  } else if (fate === 'unknown') {
    yield put(actions.leaveBetToHistory());
    yield call(tellUnanswered);
  } else {
    yield put(actions.makeBetError(getRequestError(reason)));
  }
}

/** What stands against the bet before it is sent; nothing if it may go. */
function* findErrors() {
  const errors: string[] = yield call(basketValidation);
  if (errors.length > 0) return errors;
  const isStakeWrong: boolean = yield select(selectIsStakeWrong);
  const stake: number = yield select(selectCurrentBetAmount);
  if (isStakeWrong) return [EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED];
  return stake > 0 ? undefined : [ErrorCode.BetsAmountLessThanAllowed];
}

/** A phone that has slept may deliver a bet only as it wakes, when the list has told already that there is none. */
function* hearLateAnswer(request: Answer, sent: SentBet) {
  const { fate }: Word = yield hearAnswer(betOrders, sent, request);
  if (fate === 'made' && noteFate(betOrders, sent, 'made').isNews) yield call(putRight, sent);
}

function* makeBetSaga() {
  const errors: string[] | undefined = yield call(findErrors);
  if (errors) {
    yield put(actions.stopMakingBet());
    yield call(tellErrors, errors);
    return;
  }
  const bet: BuiltBet = yield select(buildBet);
  // Of one that was never sent nobody has to wait for an answer.
  const isConnected: boolean = yield call(readIsConnected);
  if (!isConnected) {
    yield put(actions.stopMakingBet());
    yield call(tellOffline);
    return;
  }
  const sent = noteBet(bet.submittedBet, bet.newBetList.accountId);
  yield put(actions.submitBet(sent));
  const request = makeBet(bet);
  const word = yield* sendBet(bet, request, sent);
  yield* endBet(word, sent);
  if (word.fate === 'missing') yield fork(hearLateAnswer, request, sent);
}

/** One bet after the other: a press that comes before the last one is over isn't heard. */
export function* placeBets() {
  while (true) {
    const begun: UnknownAction = yield take([actions.makeBet, actions.resumeBet]);
    try {
      if (actions.resumeBet.match(begun)) {
        const word = yield* findAwaited(betOrders, begun.payload);
        yield* endBet(word, begun.payload);
      } else {
        // Not by `call`, which would also wait for a late answer.
        yield* makeBetSaga();
      }
    } catch (error) {
      yield put(actions.makeBetError(getErrorOrUnknown(error)));
    }
  }
}
