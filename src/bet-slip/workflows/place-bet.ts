import type { SagaReturnType } from 'redux-saga/effects';
import { call, delay, put, select, take } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { createUnknownError, type ErrorPayload, getErrorOrUnknown, getFirstError } from '@/api/errors';
import type { BasketOutcome } from '@/api/models/basket';
import { EFeatureFlags, isFeatureFlagEnabledSaga, selectConfig } from '@/core/config';
import { ErrorCode } from '@/core/wire';
import { selectBasketBonusWallet } from '../selectors/slip';
import { selectCurrentBetAmount, selectIsStakeWrong } from '../selectors/stakes';
import { getBasket } from '../server/basket';
import { makeBet } from '../server/bets';
import { getRequestError } from '../server/request-error';
import { basketProviderActions as actions } from '../state/slice';
import { basketValidation } from '../validation/basket-validation';
import { EAllBasketErrors } from '../vocabulary/errors';
import { buildBet } from './build-bet';
import { selectReadContext } from './read-basket';
import { reloadAccount, waitForNextTry } from './reload-account';
import { tellErrors } from './tell-refusal';

type BuiltBet = ReturnType<typeof buildBet>;

function* readBasketAtLast(): Generator<unknown, BasketOutcome[]> {
  for (let failures = 0; ; failures++) {
    try {
      const context = (yield select(selectReadContext)) as ReturnType<typeof selectReadContext>;
      const { data } = (yield call(getBasket, context)) as SagaReturnType<typeof getBasket>;
      return data.outcomes;
    } catch (error) {
      yield put(actions.getBasketError(getRequestError(error)));
    }
    yield waitForNextTry(failures);
  }
}

/**
 * Without the server's own answer nobody knows whether the bet was taken. It is never sent again: the server drops an
 * outcome that was bet on from the basket, so the basket tells.
 */
function* learnWhetherTaken({ submittedBet }: BuiltBet) {
  yield put(actions.loseBetAnswer());
  const outcomes: BasketOutcome[] = yield call(readBasketAtLast);
  yield call(reloadAccount);
  return !outcomes.some(({ id }) => submittedBet.outcomeIds.includes(id));
}

/** Gives the server's refusal, or nothing if the bet was taken. */
function* sendBet(bet: BuiltBet) {
  try {
    yield call(makeBet, bet);
    return undefined;
  } catch (error) {
    if (getFirstError(error)) return getErrorOrUnknown(error);
  }
  const isTaken: boolean = yield call(learnWhetherTaken, bet);
  return isTaken ? undefined : createUnknownError('The bet has not reached the server');
}

function* celebrate() {
  yield put(actions.setShowMakeBasketSuccessMessage(true));
  yield put(actions.makeBetSuccess());
  const { BASKET_SUCCESS_SWITCH_DELAY }: ReturnType<typeof selectConfig> = yield select(selectConfig);
  yield delay(BASKET_SUCCESS_SWITCH_DELAY);
  yield put(accountProviderActions.fetchLoyalty());
  const isKept: boolean = yield call(isFeatureFlagEnabledSaga, EFeatureFlags.SKIP_RESET_BASKET_STATE);
  if (!isKept) yield put(actions.resetState({ saveUnSubmittedOutcomes: true }));
  yield put(actions.setShowMakeBasketSuccessMessage(false));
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

function* makeBetSaga() {
  const errors: string[] | undefined = yield call(findErrors);
  if (errors) {
    yield put(actions.stopMakingBet());
    yield call(tellErrors, errors);
    return;
  }
  const bet: BuiltBet = yield select(buildBet);
  const { newBetList, submittedBet } = bet;
  const stake: number = yield select(selectCurrentBetAmount);
  const bonusWallet: boolean = yield select(selectBasketBonusWallet);
  yield put(actions.submitBet(submittedBet));
  if (!newBetList.appliedCouponId) {
    yield put(accountProviderActions.updateBalance({ adjustment: -stake, bonusWallet }));
  }
  const refusal: ErrorPayload | undefined = yield call(sendBet, bet);
  if (refusal) yield put(actions.makeBetError(refusal));
  else yield call(celebrate);
}

/** One bet after the other: a press that comes before the last one is over isn't heard. */
export function* placeBets() {
  while (true) {
    yield take(actions.makeBet);
    yield call(makeBetSaga);
  }
}
