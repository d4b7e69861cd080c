import { ApiManager, PlayersApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import type { Event } from '@/api/models/events';
import type { RootState } from '@/core/store';
import { call, put, select, take, takeEvery } from '@/core/store/effects';
import { languagesProviderActions, selectCurrentLangCode } from '@/localization/languages';
import { SIDE_REQUEST, shareResponse } from '../share-response';
import { getPlayerIdsForEvent } from './player-ids';
import { selectMissingPlayersCount, selectPlayers, selectUnknownPlayerIds } from './selectors';
import { playersProviderActions as actions } from './slice';

const getPlayers = shareResponse(
  async (locale: string, ids: number[]) =>
    (await ApiManager.getApi(PlayersApi).getPlayers({ locale, ids }, SIDE_REQUEST)).data.items,
);

/**
 * Loads the names of players that aren't stored yet. If the language changes before the response, the names are
 * requested again in the new language.
 */
export function* fetchPlayersSaga({ payload }: ReturnType<typeof actions.fetchPlayers>) {
  const ids = yield* select(selectUnknownPlayerIds, payload.playersIds);
  if (ids.length === 0) {
    yield put(actions.fetchPlayersStopped());
    return;
  }
  try {
    let requestedLocale: string;
    let current = yield* select(selectCurrentLangCode);
    let players: Awaited<ReturnType<typeof getPlayers>>;
    do {
      requestedLocale = current;
      players = yield* call(getPlayers, requestedLocale, ids);
      current = yield* select(selectCurrentLangCode);
    } while (requestedLocale !== current);
    yield put(actions.fetchPlayersSuccess({ players, ids }));
  } catch (error) {
    yield put(actions.fetchPlayersError(getErrorOrUnknown(error)));
  }
}

/**
 * Loads the names of the event's players that are still missing. Returns true if some have arrived since the previous
 * call for this event. The caller must then update the outcomes that contain names of players.
 */
export function* fetchAndCheckIfPlayersChanged(event: Event) {
  const playersIds = getPlayerIdsForEvent(event);
  const countMissing = (state: RootState) => ({
    missing: selectUnknownPlayerIds(state, playersIds).length,
    missingBefore: selectMissingPlayersCount(state, event.id),
  });
  const note = (missing: number) => put(actions.playersChecked({ eventId: event.id, missing }));

  const counts = yield* select(countMissing);
  if (counts.missing > counts.missingBefore) yield note(counts.missing);
  if (counts.missing > 0) yield call(fetchPlayersSaga, actions.fetchPlayers({ playersIds }));
  const { missing, missingBefore } = yield* select(countMissing);
  if (missing !== missingBefore) yield note(missing);
  return missing < missingBefore;
}

function* renameInNewLanguage() {
  let locale = yield* select(selectCurrentLangCode);
  while (true) {
    yield take(languagesProviderActions.setCurrentLanguageCode);
    const current = yield* select(selectCurrentLangCode);
    if (current === locale) continue;
    locale = current;
    const players = yield* select(selectPlayers);
    yield put(actions.outdatePlayers());
    const playersIds = Object.keys(players).map(Number);
    if (playersIds.length > 0) yield put(actions.fetchPlayers({ playersIds }));
  }
}

export function* playersProviderSaga() {
  yield takeEvery(actions.fetchPlayers, fetchPlayersSaga);
  yield call(renameInNewLanguage);
}
