import type { Action } from '@reduxjs/toolkit';
import { selectAccountId } from '@/account/provider/selectors';
import { getRequestError } from '@/api/errors';
import type { BasketOutcome } from '@/api/models/basket';
import type { RootState } from '@/core/store';
import { appResumed } from '@/core/store/app-return';
import { call, delay, put, race, select, take } from '@/core/store/effects';
import { isEqual } from '@/core/utils/is-equal';
import { selectCurrentLangCode } from '@/localization/languages';
import { getReturnedAt } from '@/platform/app-return';
import { MAX_ODDS_AGE_AFTER_PAUSE_MS, MAX_ODDS_AGE_MS } from '@/sports-data/odds-age';
import { getPlayerIdsForBasket } from '@/sports-data/players/player-ids';
import { playersProviderActions } from '@/sports-data/players/slice';
import { selectSlip } from '../selectors/slip';
import { getBasket } from '../server/basket';
import { basketProviderActions as actions } from '../state/slice';
import { GET_BASKET_POLLING_INTERVAL } from '../vocabulary/limits';
import { selectIsBasketBusy, waitForIdleBasket } from './waits';

/** If one of these values changes while the bet slip is being requested, the response is outdated. */
export const selectReadContext = (state: RootState) => ({
  accountId: selectAccountId(state),
  locale: selectCurrentLangCode(state),
  changes: selectSlip(state).changes,
  returnedAt: getReturnedAt(),
});

export function* fetchPlayerNames(outcomes: readonly BasketOutcome[]) {
  const playersIds = getPlayerIdsForBasket(outcomes);
  if (playersIds.length > 0) yield put(playersProviderActions.fetchPlayers({ playersIds }));
}

/**
 * Requests the content of the bet slip. Repeats the request if the response is outdated, for example because the user
 * has added an outcome since.
 */
export function* getBasketSaga() {
  try {
    while (true) {
      yield call(waitForIdleBasket);
      const context = yield* select(selectReadContext);
      const requestedAt = Date.now();
      const { data } = yield* call(getBasket, context);
      const current = yield* select(selectReadContext);
      const isBusy = yield* select(selectIsBasketBusy);
      if (isBusy || !isEqual(context, current)) continue;
      yield put(actions.getBasketSuccess(data, requestedAt));
      yield call(fetchPlayerNames, data.outcomes);
      return;
    }
  } catch (error) {
    yield put(actions.getBasketError(getRequestError(error)));
  }
}

type BasketResponse = ReturnType<
  typeof actions.getBasketSuccess | typeof actions.updateBasketOutcomesSuccess
>;

/** Marks the odds in the bet slip as outdated after `MAX_ODDS_AGE_MS`, unless newer odds arrive first. */
export function* watchOddsAge({ meta: { requestedAt } }: BasketResponse) {
  const { hasSlept } = yield* race({
    isOver: delay(Math.min(requestedAt + MAX_ODDS_AGE_MS - Date.now(), MAX_ODDS_AGE_MS)),
    hasSlept: take(
      (action: Action) => appResumed.match(action) && Date.now() - requestedAt > MAX_ODDS_AGE_AFTER_PAUSE_MS,
    ),
  });
  // The app doesn't request new odds while it places a bet. Don't mark the odds as outdated until the app has had time
  // to request them again after the bet.
  if (!hasSlept && (yield* select(selectIsBasketBusy))) {
    yield call(waitForIdleBasket);
    yield delay(GET_BASKET_POLLING_INTERVAL);
  }
  yield put(actions.outdateOdds());
}

/** Requests the content of the bet slip when the app returns to the foreground or is connected again. */
export function* readAfterReturn() {
  const accountId = yield* select(selectAccountId);
  if (accountId) yield put(actions.getBasket());
}
