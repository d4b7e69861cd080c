import type { UnknownAction } from '@reduxjs/toolkit';
import type { SagaReturnType } from 'redux-saga/effects';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import { selectAccountBalance, selectAccountBonus } from '@/account/provider/selectors';
import { accountProviderActions } from '@/account/provider/slice';
import { type ErrorPayload, getErrorOrUnknown, getRequestError } from '@/api/errors';
import { getEndOfAnswer } from '@/api/server-time';
import { isFeatureFlagEnabledSaga, selectConfig } from '@/core/config';
import { ErrorCode } from '@/core/wire';
import { readIsConnected } from '@/platform/network';
import { selectAccountCurrencyData } from '@/sports-data/reference/account-currency';
import { tellNotPlaced } from '../notifications/tell-not-placed';
import { tellOffline } from '../notifications/tell-offline';
import { tellUnanswered } from '../notifications/tell-unanswered';
import { selectBasketBonusWallet, selectSlip } from '../selectors/slip';
import { selectCurrentBetAmount, selectIsStakeWrong } from '../selectors/stakes';
import { makeBet } from '../server/bets';
import { hasServerFailed, isRefusal, isRefusalOfCopy } from '../server/is-refusal';
import { basketProviderActions as actions } from '../state/slice';
import type { BasketState, SentBet } from '../state/state';
import { basketValidation } from '../validation/basket-validation';
import { EAllBasketErrors } from '../vocabulary/errors';
import { buildBet } from './build-bet';
import {
  forgetBet,
  keepBet,
  learnWhetherTaken,
  readWhetherTaken,
  waitUntilToldElsewhere,
} from './lost-answer';
import { tellErrors } from './tell-refusal';

type BuiltBet = ReturnType<typeof buildBet>;

/** What became of a bet. Without either of them nobody knows. */
interface Fate {
  isTaken?: boolean;
  refusal?: ErrorPayload;
}

/** The server's own word. After a connection that broke there is none. */
function* hearAnswer(bet: BuiltBet, sent: SentBet) {
  try {
    const answer: SagaReturnType<typeof makeBet> = yield call(makeBet, bet);
    yield put(actions.learnOfBets(getEndOfAnswer(answer)));
    return { isTaken: true };
  } catch (error) {
    if (isRefusal(error)) {
      const isDoubtful = hasServerFailed(error) || isRefusalOfCopy(error);
      const isTaken: boolean | undefined = isDoubtful && (yield call(readWhetherTaken, sent));
      // Its failure says nothing about the bet. Other refusals are mostly what they say.
      const isUnclear = isTaken === undefined && hasServerFailed(error);
      return isTaken || isUnclear ? { isTaken } : { refusal: getRequestError(error) };
    }
    yield put(actions.loseBetAnswer());
    // From now on only the list of bets can tell.
    yield take(() => false);
  }
}

/** In milliseconds. A connection may have died without an error, and then a request waits for a minute. */
const LONGEST_SILENCE = 10_000;

function* learnWithoutAnswer(sent: SentBet) {
  const { isSilent }: { isSilent?: true } = yield race({
    isLost: take(actions.loseBetAnswer),
    isSilent: delay(LONGEST_SILENCE),
  });
  if (isSilent) yield put(actions.loseBetAnswer());
  return (yield call(learnWhetherTaken, sent)) as boolean | undefined;
}

function* sendBet(bet: BuiltBet, sent: SentBet) {
  const isDebited = !bet.newBetList.appliedCouponId;
  const stake: number = yield select(selectCurrentBetAmount);
  const bonusWallet: boolean = yield select(selectBasketBonusWallet);
  const selectWallet = bonusWallet ? selectAccountBonus : selectAccountBalance;
  const { updateBalance } = accountProviderActions;
  if (isDebited) yield put(updateBalance({ adjustment: -stake, bonusWallet }));
  const left: number = yield select(selectWallet);
  const { answer, isTaken }: { answer?: Fate; isTaken?: boolean } = yield race({
    answer: call(hearAnswer, bet, sent),
    isTaken: call(learnWithoutAnswer, sent),
  });
  // What the server has told meanwhile never was without the stake.
  const isStillLeft = ((yield select(selectWallet)) as number) === left;
  if (answer?.refusal && isDebited && isStillLeft) {
    yield put(updateBalance({ adjustment: stake, bonusWallet }));
  }
  return answer ?? { isTaken };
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

function* tellFate({ isTaken, refusal }: Fate, { bet }: SentBet) {
  if (refusal) {
    yield put(actions.makeBetError(refusal));
  } else if (isTaken) {
    yield call(celebrate);
  } else if (isTaken === false) {
    yield put(actions.stopMakingBet());
    yield put(accountProviderActions.getDefaultAccount());
    const currency: ReturnType<typeof selectAccountCurrencyData> = yield select(selectAccountCurrencyData);
    yield call(tellNotPlaced, bet, currency?.symbol);
  } else {
    yield put(actions.leaveBetToHistory());
    yield call(tellUnanswered);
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
  const { submittedBet, newBetList } = bet;
  const { betsKnownUntil }: BasketState = yield select(selectSlip);
  const { accountId } = newBetList;
  const sent = { bet: submittedBet, accountId, sentAt: Date.now(), earlierUntil: betsKnownUntil };
  yield put(actions.submitBet(submittedBet));
  keepBet(sent);
  const fate: Fate = yield call(sendBet, bet, sent);
  forgetBet(sent);
  yield call(tellFate, fate, sent);
}

function* resumeBetSaga(sent: SentBet) {
  const fate: Fate = yield race({
    isTaken: call(learnWhetherTaken, sent),
    isTold: call(waitUntilToldElsewhere, sent),
  });
  if (forgetBet(sent)) yield call(tellFate, fate, sent);
  else yield put(actions.stopMakingBet());
}

/** One bet after the other: a press that comes before the last one is over isn't heard. */
export function* placeBets() {
  while (true) {
    const begun: UnknownAction = yield take([actions.makeBet, actions.resumeBet]);
    try {
      if (actions.resumeBet.match(begun)) yield call(resumeBetSaga, begun.payload);
      else yield call(makeBetSaga);
    } catch (error) {
      yield put(actions.makeBetError(getErrorOrUnknown(error)));
    }
  }
}
