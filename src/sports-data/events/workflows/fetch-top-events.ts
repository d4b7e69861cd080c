import { getErrorOrUnknown } from '@/api/errors';
import { type RootState, toIdsArray } from '@/core/store';
import { all, call, put, select } from '@/core/store/effects';
import { getHeadersFetch } from '@/core/utils/headers';
import { selectTopTagId } from '../../reference/selectors';
import type { EventsRequest } from '../requests/events-request';
import { selectActiveEvents } from '../selectors';
import { eventsProviderActions as actions } from '../store/slice';
import { isTopEntity } from '../utils/event-lists';
import { fetchAllEventsApi } from './event-requests';
import { requestEvents } from './fetch-events';

/**
 * Loads and stores events, but not the competitors' logos or related events, such as the halves of a match. Returns
 * undefined if the request fails.
 */
function* fetchEventsWithoutSideEffectsSaga(reqData: EventsRequest) {
  try {
    const { resData, headers, sequence } = yield* call(requestEvents, reqData, {}, fetchAllEventsApi);
    if (reqData.withCursor)
      yield put(actions.setCursorTopEvents({ cursor: getHeadersFetch(headers, 'x-cursor', false) }));
    yield put(actions.fetchEventsSuccess({ resData, sequence }));
    return resData.items;
  } catch (error) {
    yield put(actions.fetchEventsError(getErrorOrUnknown(error)));
    return undefined;
  }
}

const selectTopEventIds = (state: RootState) => {
  const topTagId = selectTopTagId(state);
  return Object.values(selectActiveEvents(state)).flatMap((event) =>
    event.top || isTopEntity(event, topTagId) ? event.id : [],
  );
};

/**
 * Loads the home page's events: live and upcoming ones that the server has marked as important. Returns false if the
 * live events fail to load, or if the page would still show old odds. The app must then load the events again before it
 * subscribes to live updates, because all odds count as current from then on.
 */
export function* fetchTopLineLiveEventsSaga() {
  const knownIds = yield* select(selectTopEventIds);
  // Load the live events before the upcoming ones. The response contains a cursor. With this cursor, the app later
  // requests all changes that happened while the upcoming events were loading.
  const live = yield* call(fetchEventsWithoutSideEffectsSaga, {
    live: true,
    top: true,
    withCursor: true,
  });
  if (!live) return false;
  // Load the upcoming events, and reload by id the events that the home page already shows. The server's lists leave
  // out events that have ended, so only a request by id tells the app that an event is over.
  const [line, known] = yield* all([
    call(fetchEventsWithoutSideEffectsSaga, { live: false, top: true }),
    ...(knownIds.length > 0 ? [call(fetchEventsWithoutSideEffectsSaga, { ids: knownIds })] : []),
  ]);
  // Each of the two responses contains the current odds of the upcoming events that the home page already shows.
  if (knownIds.length > 0 && !line && !known) return false;
  for (const event of [...live, ...(line ?? [])]) yield put(actions.eventChangedBySse({ event }));
  return true;
}

/**
 * Loads the home page's events again after a lost connection. Uses as few requests as possible, because all users
 * reconnect at the same time.
 */
export function* renewTopEventsSaga() {
  const knownIds = yield* select(selectTopEventIds);
  const top = yield* call(fetchEventsWithoutSideEffectsSaga, {
    top: true,
    withCursor: true,
  });
  if (!top) return false;
  const listed = toIdsArray(top);
  const ids = knownIds.filter((id) => !listed.includes(id));
  if (ids.length > 0) yield call(fetchEventsWithoutSideEffectsSaga, { ids });
  for (const event of top) yield put(actions.eventChangedBySse({ event }));
  return true;
}
