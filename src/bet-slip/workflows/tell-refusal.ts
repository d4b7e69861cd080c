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
 * No bet ends without a word: what neither a toast nor an open stake field tells is told by the server's own reason, or at
 * least as an error. Who tries again because of an error doesn't look whether the odds have fallen.
 */
export function* tellErrors(codes: readonly string[], reasons = codes) {
  const isStakeWrong = yield* select(selectIsStakeWrong);
  const unseen = yield* select(selectUnseenStakeError);
  const isTold = codes.some(hasToast) || (isStakeWrong && !unseen && isStakeFieldOpen());
  // The limit that the app knows may be higher than that of the server, and then no field tells it.
  const isTooHigh = reasons.includes(EAllBasketErrors.BETS_PAY_MAX_EXCEEDED);
  const untold = isTooHigh
    ? EAllBasketErrors.STAKE_TOO_HIGH
    : (reasons.find(hasToast) ?? EAllBasketErrors.ERROR);
  yield put(actions.setBasketErrors({ errors: isTold ? codes.filter(hasToast) : [untold] }));
  yield put(actions.setBasketClientErrors({ errors: codes }));
}

/** In milliseconds. The user waits for the reason. */
const LONGEST_WAIT = 500;

export function* makeBetErrorSaga({ payload }: ReturnType<typeof actions.makeBetError>) {
  const isImproved = yield* call(isFeatureFlagEnabledSaga, 'BASKET_ERROR_HANDLE_IMPROVEMENTS');
  const { codes, isBasketOutdated } = getRefusalReader(isImproved)(payload, {
    outcomesCount: yield* select(selectBasketOutcomesLength),
    hasCompetitorConstraints: yield* call(isFeatureFlagEnabledSaga, 'COMPETITORS_CONSTRAINT_ENABLED'),
  });
  const refusedId = yield* select(selectRefusedBetId);
  const isPutRight = (action: Action) => actions.putBetRight.match(action) && action.payload.id === refusedId;
  if (isBasketOutdated) yield put(actions.getBasket());
  // The limits of now may tell it all under the field of the stake.
  if (isBasketOutdated && !codes.some(hasToast)) {
    const { isOver } = yield* race({
      read: take([actions.getBasketSuccess, actions.getBasketError]),
      isOver: take((action: Action) => actions.makeBet.match(action) || isPutRight(action)),
      patience: delay(LONGEST_WAIT),
    });
    if (isOver) return;
  }
  yield call(tellErrors, codes, readReasons(payload));
}
