import type { Task } from 'redux-saga';
import { call, delay, join, put, race, select, spawn, take, takeEvery } from 'redux-saga/effects';
import { ApiManager, PlayersApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import type { Event } from '@/api/models/events';
import { languagesProviderActions, selectCurrentLangCode } from '@/localization/languages';
import { SIDE_REQUEST, shareAnswer } from '../share-answer';
import type { PlayersMap } from '../vocabulary/outcome-types';
import { getPlayerIdsForEvent } from './player-ids';
import { selectMissingPlayersCount, selectPlayers, selectUnknownPlayerIds } from './selectors';
import { playersProviderActions as actions } from './slice';

const getPlayers = shareAnswer(
  async (locale: string, ids: number[]) =>
    (await ApiManager.getApi(PlayersApi).getPlayers({ locale, ids }, SIDE_REQUEST)).data.items,
);

/** Also a step for other workflows. Names of a language that was left meanwhile are asked for again in the new one. */
export function* fetchPlayersSaga({ payload }: ReturnType<typeof actions.fetchPlayers>) {
  const ids: number[] = yield select(selectUnknownPlayerIds, payload.playersIds);
  if (ids.length === 0) {
    yield put(actions.fetchPlayersStopped());
    return;
  }
  try {
    let asked: string;
    let current: string = yield select(selectCurrentLangCode);
    let players: Awaited<ReturnType<typeof getPlayers>>;
    do {
      asked = current;
      players = yield call(getPlayers, asked, ids);
      current = yield select(selectCurrentLangCode);
    } while (asked !== current);
    yield put(actions.fetchPlayersSuccess({ players, ids }));
  } catch (error) {
    yield put(actions.fetchPlayersError(getErrorOrUnknown(error)));
  }
}

/** Odds don't stand still for a name: one that comes later is taken up the next time. */
const LONGEST_WAIT = 3000;

/**
 * A step for other workflows: has the event's players fetched, and tells whether names have come since the last time.
 * The outcomes that need them must then be named again, though their odds stay the same.
 */
export function* fetchAndCheckIfPlayersChanged(event: Event) {
  const playersIds = getPlayerIdsForEvent(event);
  const unknown: number[] = yield select(selectUnknownPlayerIds, playersIds);
  const fetching: Task = yield spawn(fetchPlayersSaga, actions.fetchPlayers({ playersIds }));
  yield race([join(fetching), delay(LONGEST_WAIT)]);
  const stillUnknown: number[] = yield select(selectUnknownPlayerIds, playersIds);

  const missing = stillUnknown.length;
  const missingBefore: number = yield select(selectMissingPlayersCount, event.id);
  if (missing !== missingBefore) yield put(actions.playersChecked({ eventId: event.id, missing }));
  return missing < Math.max(unknown.length, missingBefore);
}

function* renameInNewLanguage() {
  let locale: string = yield select(selectCurrentLangCode);
  while (true) {
    yield take(languagesProviderActions.setCurrentLanguageCode);
    const current: string = yield select(selectCurrentLangCode);
    if (current === locale) continue;
    locale = current;
    const players: PlayersMap = yield select(selectPlayers);
    yield put(actions.outdatePlayers());
    const playersIds = Object.keys(players).map(Number);
    if (playersIds.length > 0) yield put(actions.fetchPlayers({ playersIds }));
  }
}

export function* playersProviderSaga() {
  yield takeEvery(actions.fetchPlayers, fetchPlayersSaga);
  yield call(renameInNewLanguage);
}
