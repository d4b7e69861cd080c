import type { Task } from 'redux-saga';
import { call, cancel, fork, put, race, take, takeLatest } from 'redux-saga/effects';
import { accountProviderActions } from '@/account/provider/slice';
import { ApiManager, FavoriteEventsApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import { favouritesProviderActions as actions } from './slice';

const getApi = () => ApiManager.getApi(FavoriteEventsApi);

const getFavoriteEvents = async () => (await getApi().getFavoriteEvents()).data;

/** Without an id the server would remove all favourites, and the request leaves out an id that is missing. */
const deleteFavoriteEvents = async (eventIds: number[]) => {
  if (eventIds.length === 0 || !eventIds.every(Boolean)) throw new Error("array of ids shouldn't be empty");
  await getApi().deleteFavoriteEvents({ eventIds });
};

/**
 * Reads the list; a step for other workflows too. An answer that a change or another user has overtaken
 * is dropped: the list is read again after each change.
 */
export function* fetchFavouriteEventsIdsSaga() {
  try {
    const { answer }: { answer?: Awaited<ReturnType<typeof getFavoriteEvents>> } = yield race({
      answer: call(getFavoriteEvents),
      overtaken: take([
        actions.createFavouriteEvent,
        actions.deleteFavouriteEvent,
        accountProviderActions.resetUser,
      ]),
    });
    if (answer) yield put(actions.fetchFavouriteEventsIdsSuccess(answer));
  } catch (error) {
    yield put(actions.fetchFavouriteEventsIdsError(getErrorOrUnknown(error)));
  }
}

function* createFavouriteEventSaga({ payload }: ReturnType<typeof actions.createFavouriteEvent>) {
  try {
    yield call(() => getApi().createFavoriteEvent(payload));
    yield put(actions.createFavouriteEventSuccess());
  } catch (error) {
    yield put(actions.createFavouriteEventError({ errorData: getErrorOrUnknown(error), reqData: payload }));
  }
}

function* deleteFavouriteEventSaga({ payload }: ReturnType<typeof actions.deleteFavouriteEvent>) {
  try {
    yield call(deleteFavoriteEvents, [payload.eventId]);
    yield put(actions.deleteFavouriteEventSuccess());
  } catch (error) {
    yield put(actions.deleteFavouriteEventError({ errorData: getErrorOrUnknown(error), reqData: payload }));
  }
}

function* deleteFavouriteEventsByIdsSaga({ payload }: ReturnType<typeof actions.deleteFavouriteEventsByIds>) {
  try {
    yield call(deleteFavoriteEvents, payload.eventIds);
    yield put(actions.deleteFavouriteEventsByIdsSuccess());
  } catch (error) {
    yield put(
      actions.deleteFavouriteEventsByIdsError({ errorData: getErrorOrUnknown(error), reqData: payload }),
    );
  }
}

function* deleteFavouriteEventsSaga() {
  try {
    yield call(() => getApi().deleteFavoriteEvents());
    yield put(actions.deleteFavouriteEventsSuccess());
  } catch (error) {
    yield put(actions.deleteFavouriteEventsError({ errorData: getErrorOrUnknown(error) }));
  }
}

function* watchFavourites() {
  yield takeLatest(actions.createFavouriteEvent, createFavouriteEventSaga);
  yield takeLatest(actions.deleteFavouriteEvent, deleteFavouriteEventSaga);
  yield takeLatest(actions.deleteFavouriteEventsByIds, deleteFavouriteEventsByIdsSaga);
  yield takeLatest(actions.deleteFavouriteEvents, deleteFavouriteEventsSaga);
  yield takeLatest(
    [
      actions.fetchFavouriteEventsIds,
      actions.createFavouriteEventSuccess,
      actions.createFavouriteEventError,
      actions.deleteFavouriteEventSuccess,
      actions.deleteFavouriteEventError,
      actions.deleteFavouriteEventsSuccess,
    ],
    fetchFavouriteEventsIdsSaga,
  );
}

export function* favouritesProviderSaga() {
  while (true) {
    const watching: Task = yield fork(watchFavourites);
    yield take(accountProviderActions.resetUser);
    yield cancel(watching);
  }
}
