import { call, delay, put, race, select, take } from 'redux-saga/effects';
import { selectAccountBalance, selectAccountBonus } from '@/account/provider/selectors';
import { accountProviderActions } from '@/account/provider/slice';
import { createUnknownError, type ErrorPayload, getErrorOrUnknown, getFirstError } from '@/api/errors';
import { EFeatureFlags, isFeatureFlagEnabledSaga, selectConfig } from '@/core/config';
import { ErrorCode } from '@/core/wire';
import { selectBasketBonusWallet } from '../selectors/slip';
import { selectCurrentBetAmount, selectIsStakeWrong } from '../selectors/stakes';
import { makeBet } from '../server/bets';
import { basketProviderActions as actions } from '../state/slice';
import { basketValidation } from '../validation/basket-validation';
import { EAllBasketErrors } from '../vocabulary/errors';
import { buildBet } from './build-bet';
import { findInterruptedBet, forgetBet, keepBet, LONGEST_WORK, learnWhetherTaken } from './lost-answer';
import { tellErrors } from './tell-refusal';

type BuiltBet = ReturnType<typeof buildBet>;

const notTaken = () => createUnknownError('The bet has not reached the server');

/** Gives the server's refusal, or nothing if the bet was taken. */
function* sendBet(bet: BuiltBet, stake: number) {
  const isDebited = !bet.newBetList.appliedCouponId;
  const bonusWallet: boolean = yield select(selectBasketBonusWallet);
  const selectWallet = bonusWallet ? selectAccountBonus : selectAccountBalance;
  const { updateBalance } = accountProviderActions;
  if (isDebited) yield put(updateBalance({ adjustment: -stake, bonusWallet }));
  const left: number = yield select(selectWallet);
  const busyUntil = Date.now() + LONGEST_WORK;
  try {
    yield call(makeBet, bet);
    return undefined;
  } catch (error) {
    if (getFirstError(error)) {
      // What the server has told meanwhile never was without the stake.
      const isStillLeft = ((yield select(selectWallet)) as number) === left;
      if (isDebited && isStillLeft) yield put(updateBalance({ adjustment: stake, bonusWallet }));
      return getErrorOrUnknown(error);
    }
  }
  const isTaken: boolean = yield call(learnWhetherTaken, bet.submittedBet, busyUntil);
  return isTaken ? undefined : notTaken();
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
  const stake: number = yield select(selectCurrentBetAmount);
  yield put(actions.submitBet(bet.submittedBet));
  yield keepBet(bet.submittedBet, bet.newBetList.accountId);
  const refusal: ErrorPayload | undefined = yield call(sendBet, bet, stake);
  yield forgetBet();
  if (refusal) yield put(actions.makeBetError(refusal));
  else yield call(celebrate);
}

function* resumeBetSaga() {
  const interrupted: { isTaken: boolean } | undefined = yield call(findInterruptedBet);
  if (!interrupted) return;
  yield forgetBet();
  if (interrupted.isTaken) yield call(celebrate);
  else yield put(actions.makeBetError(notTaken()));
}

/** One bet after the other: a press that comes before the last one is over isn't heard. */
export function* placeBets() {
  while (true) {
    const { isPressed }: { isPressed?: object } = yield race({
      isPressed: take(actions.makeBet),
      hasAccount: take(accountProviderActions.getDefaultAccountSuccess),
    });
    try {
      yield call(isPressed ? makeBetSaga : resumeBetSaga);
    } catch (error) {
      yield put(actions.makeBetError(getErrorOrUnknown(error)));
    }
  }
}
