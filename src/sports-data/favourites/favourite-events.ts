import { getErrorOrUnknown } from '@/api/errors';
import { toIdsArray } from '@/core/store';
import { call, put, select } from '@/core/store/effects';
import { eventsProviderActions } from '../events/store/slice';
import { loadEventsBy } from '../events/workflows/event-requests';
import { fetchLinkedEventsIfRequested } from '../events/workflows/fetch-events';
import { selectFavouriteEventsIds } from './selectors';
import { favouritesProviderActions as actions } from './slice';
import { fetchFavouriteEventsIdsSaga } from './workflow';

/**
 * Loads the user's favourite events. Requests their ids first, because the user may have changed the list on another
 * device.
 */
export function* fetchFavouritesEventsByIdsSaga({
  payload,
}: ReturnType<typeof eventsProviderActions.fetchFavouriteEvents>) {
  yield call(fetchFavouriteEventsIdsSaga);
  const ids = yield* select(selectFavouriteEventsIds);
  const requestedAt = Date.now();
  try {
    const { resData, sequence } = yield* call(loadEventsBy, ids);
    yield put(eventsProviderActions.fetchEventsSuccess({ resData, sequence }));
    const { items } = resData;
    const receivedIds = toIdsArray(items);
    yield put(actions.favouriteEventsLoaded({ requestedIds: ids, receivedIds, requestedAt }));
    yield call(fetchLinkedEventsIfRequested, items, payload?.withLinkedEvents);
  } catch (error) {
    yield put(actions.favouriteEventsFailed());
    yield put(eventsProviderActions.fetchEventsError(getErrorOrUnknown(error)));
  }
}
