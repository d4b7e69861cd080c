import type { Action } from '@reduxjs/toolkit';
import { selectAccountId } from '@/account/provider/selectors';
import { getRequestError } from '@/api/errors';
import type { BasketOutcome } from '@/api/models/basket';
import type { RootState } from '@/core/store';
import { wokeUp } from '@/core/store/came-back';
import { call, delay, put, race, select, take } from '@/core/store/effects';
import { isEqual } from '@/core/utils/is-equal';
import { selectCurrentLangCode } from '@/localization/languages';
import { getWokeAt } from '@/platform/sleep';
import { LONGEST_ODDS_AGE, LONGEST_UNFOLLOWED } from '@/sports-data/odds-age';
import { getPlayerIdsForBasket } from '@/sports-data/players/player-ids';
import { playersProviderActions } from '@/sports-data/players/slice';
import { selectSlip } from '../selectors/slip';
import { getBasket } from '../server/basket';
import { basketProviderActions as actions } from '../state/slice';
import { GET_BASKET_POLLING_INTERVAL } from '../vocabulary/limits';
import { selectIsBasketBusy, waitForCalm } from './waits';

/** What an answer has to fit in with when it comes. */
export const selectReadContext = (state: RootState) => ({
  accountId: selectAccountId(state),
  locale: selectCurrentLangCode(state),
  changes: selectSlip(state).changes,
  wokeAt: getWokeAt(),
});

export function* fetchPlayerNames(outcomes: readonly BasketOutcome[]) {
  const playersIds = getPlayerIdsForBasket(outcomes);
  if (playersIds.length > 0) yield put(playersProviderActions.fetchPlayers({ playersIds }));
}

/** An answer that a change of the basket, a sleep, another language or another account has overtaken is asked for again. */
export function* getBasketSaga() {
  try {
    while (true) {
      yield call(waitForCalm);
      const asked = yield* select(selectReadContext);
      const askedAt = Date.now();
      const { data } = yield* call(getBasket, asked);
      const current = yield* select(selectReadContext);
      const isBusy = yield* select(selectIsBasketBusy);
      if (isBusy || !isEqual(asked, current)) continue;
      yield put(actions.getBasketSuccess(data, askedAt));
      yield call(fetchPlayerNames, data.outcomes);
      return;
    }
  } catch (error) {
    yield put(actions.getBasketError(getRequestError(error)));
  }
}

type BasketAnswer = ReturnType<typeof actions.getBasketSuccess | typeof actions.updateBasketOutcomesSuccess>;

/** Begins anew with each answer, whose odds may be as old as its request. */
export function* watchOddsAge({ meta: { askedAt } }: BasketAnswer) {
  const { hasSlept } = yield* race({
    isOver: delay(Math.min(askedAt + LONGEST_ODDS_AGE - Date.now(), LONGEST_ODDS_AGE)),
    hasSlept: take((action: Action) => wokeUp.match(action) && Date.now() - askedAt > LONGEST_UNFOLLOWED),
  });
  // During a bet the basket isn't read, but right after it.
  if (!hasSlept && (yield* select(selectIsBasketBusy))) {
    yield call(waitForCalm);
    yield delay(GET_BASKET_POLLING_INTERVAL);
  }
  yield put(actions.outdateOdds());
}

/** What was read before the user left, or before the connection broke, is old. */
export function* readAgain() {
  const accountId = yield* select(selectAccountId);
  if (accountId) yield put(actions.getBasket());
}
