import type { Action } from '@reduxjs/toolkit';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { call, delay, put, race, select, take } from '@/core/store/effects';
import { isStakeFieldOpen } from '../notifications/open-stake-field';
import { selectRefusedBetId } from '../selectors/errors';
import { selectBasketOutcomesLength } from '../selectors/outcomes';
import { selectUnseenStakeError } from '../selectors/readiness';
import { selectIsStakeWrong } from '../selectors/stakes';
import { basketProviderActions as actions } from '../state/slice';
import { getRefusalReader, readReasons } from '../validation/refusal';
import { hasToast } from '../vocabulary/error-toasts';
import { EAllBasketErrors } from '../vocabulary/errors';

/**
 * Notifies the user why a bet wasn't placed, unless a stake field already explains it. If the app has no message for
 * the error `codes`, it shows one for another error in the server's response (`reasons`).
 */
export function* showErrors(codes: readonly string[], reasons = codes) {
  const isStakeWrong = yield* select(selectIsStakeWrong);
  const unseen = yield* select(selectUnseenStakeError);
  const hasMessage = codes.some(hasToast) || (isStakeWrong && !unseen && isStakeFieldOpen());
  // The server may refuse a stake as too high although the app knows only a higher limit. No stake field shows an error
  // then, so tell the user by a notification that the stake is too high.
  const isTooHigh = reasons.includes(EAllBasketErrors.BETS_PAY_MAX_EXCEEDED);
  const fallback = isTooHigh
    ? EAllBasketErrors.STAKE_TOO_HIGH
    : (reasons.find(hasToast) ?? EAllBasketErrors.ERROR);
  yield put(actions.setBasketErrors({ errors: hasMessage ? codes.filter(hasToast) : [fallback] }));
  yield put(actions.setBasketClientErrors({ errors: codes }));
}

/**
 * If the server refuses a bet without a known reason, the app loads the bet slip again to find one, such as a lower
 * maximum stake. After this time at the latest, it shows the user an error message.
 */
const MAX_MESSAGE_DELAY_MS = 500;

export function* makeBetErrorSaga({ payload }: ReturnType<typeof actions.makeBetError>) {
  const isImproved = yield* call(isFeatureFlagEnabledSaga, 'BASKET_ERROR_HANDLE_IMPROVEMENTS');
  const { codes, isBasketOutdated } = getRefusalReader(isImproved)(payload, {
    outcomesCount: yield* select(selectBasketOutcomesLength),
    hasCompetitorConstraints: yield* call(isFeatureFlagEnabledSaga, 'COMPETITORS_CONSTRAINT_ENABLED'),
  });
  const refusedId = yield* select(selectRefusedBetId);
  const isCorrection = (action: Action) =>
    actions.correctBetResult.match(action) && action.payload.id === refusedId;
  if (isBasketOutdated) yield put(actions.getBasket());
  // If the app has no text for the error codes, wait until the bet slip has been loaded again before showing a general
  // message. If the server has lowered the maximum stake, the stake field then explains why the bet was refused.
  if (isBasketOutdated && !codes.some(hasToast)) {
    const { isOutdated } = yield* race({
      read: take([actions.getBasketSuccess, actions.getBasketError]),
      isOutdated: take((action: Action) => actions.makeBet.match(action) || isCorrection(action)),
      isTimedOut: delay(MAX_MESSAGE_DELAY_MS),
    });
    if (isOutdated) return;
  }
  yield call(showErrors, codes, readReasons(payload));
}
