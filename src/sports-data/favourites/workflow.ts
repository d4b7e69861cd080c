import { buffers } from 'redux-saga';
import { accountProviderActions } from '@/account/provider/slice';
import { untilLogOut } from '@/account/provider/until-log-out';
import { ApiManager, FavoriteEventsApi } from '@/api';
import { getErrorOrUnknown, isRepeatUseless } from '@/api/errors';
import { container } from '@/core/ioc';
import { actionChannel, call, fork, put, race, select, take, takeLatest } from '@/core/store/effects';
import { untilAnswered } from '@/core/store/until-answered';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISnackbarStoreTid } from '@/ui/overlays/snackbar';
import { selectIsChangeRefused } from './selectors';
import { favouritesProviderActions as actions } from './slice';

const getApi = () => ApiManager.getApi(FavoriteEventsApi);

const getFavoriteEvents = async () => (await getApi().getFavoriteEvents()).data;

/**
 * Throws an error if the array is empty or contains an invalid id, such as 0. If a request contains no id, the server
 * removes all favourite events of the user.
 */
const deleteFavoriteEvents = async (eventIds: number[]) => {
  if (eventIds.length === 0 || !eventIds.every(Boolean)) throw new Error("array of ids shouldn't be empty");
  await getApi().deleteFavoriteEvents({ eventIds });
};

/**
 * Notifies the user if the server has refused to add or remove a favourite event. The star already showed the change,
 * and the user may be on another screen by now.
 */
function* notifyIfRefused(listedIds?: readonly number[]) {
  const isRefused = yield* select(selectIsChangeRefused, listedIds);
  yield put(actions.forgetFailedChanges());
  if (!isRefused) return;
  const label = container.get(ILocalizationServiceTid).get('favorites not changed');
  container.get(ISnackbarStoreTid).add({ label, isLasting: true });
}

/**
 * Loads the ids of the user's favourite events. Ignores the response if the user adds or removes a favourite event
 * before it arrives, because the ids are loaded again after each change.
 */
export function* fetchFavouriteEventsIdsSaga() {
  try {
    const { answer } = yield* race({
      answer: call(getFavoriteEvents),
      overtaken: take([
        actions.createFavouriteEvent,
        actions.createFavouriteEventSuccess,
        actions.createFavouriteEventError,
        actions.deleteFavouriteEvent,
        actions.deleteFavouriteEventSuccess,
        actions.deleteFavouriteEventError,
        accountProviderActions.resetUser,
      ]),
    });
    if (answer) {
      yield put(actions.fetchFavouriteEventsIdsSuccess(answer));
      yield* notifyIfRefused(answer.eventIds);
    }
    return true;
  } catch (error) {
    yield put(actions.fetchFavouriteEventsIdsError(getErrorOrUnknown(error)));
    const isFinal = isRepeatUseless(error);
    if (isFinal) yield* notifyIfRefused();
    return isFinal;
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

/**
 * Sends one request after another when the user adds and removes favourite events, so that the server applies the
 * changes in the same order.
 */
function* sendChangesInOrder() {
  const changes = yield* actionChannel(
    [actions.createFavouriteEvent, actions.deleteFavouriteEvent],
    buffers.expanding(),
  );
  for (;;) {
    const change = yield* take(changes);
    if (actions.createFavouriteEvent.match(change)) yield call(createFavouriteEventSaga, change);
    else yield call(deleteFavouriteEventSaga, change);
  }
}

function* watchFavourites() {
  yield fork(sendChangesInOrder);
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
    untilAnswered(fetchFavouriteEventsIdsSaga),
  );
}

export const favouritesProviderSaga = untilLogOut(watchFavourites);
