import { ApiManager, BannersApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import { EEventMessageSSEType } from '@/api/streams';
import type { RootState } from '@/core/store';
import { cancellable } from '@/core/store/cancellable';
import { all, call, fork, put, select, take, takeEvery, takeLatest } from '@/core/store/effects';
import { takeLatestPoll } from '@/core/store/take-latest-request';
import { getHeadersFetch } from '@/core/utils/headers';
import { selectCurrentLangCode } from '@/localization/languages';
import type { EventsRequest } from '@/sports-data/events/requests/events-request';
import { selectIsTopEventsStreamOpen } from '@/sports-data/events/selectors';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { fetchEventsSaga } from '@/sports-data/events/workflows/fetch-events';
import { selectTopEventChannelStatusType } from '@/sports-data/streams/selectors';
import {
  selectBannersError,
  selectIsMainPageIncomplete,
  selectIsMainPageRefreshing,
  selectIsMainPageUnanswered,
  selectIsTopEvent,
  selectUpcomingEventsError,
} from './selectors';
import { mainPageProviderActions as actions, type TopEventsList } from './slice';

const { ERROR, PENDING } = EEventMessageSSEType;

/** If events arrived less than this time before the home page opens, the page doesn't request them again. */
const FRESH_EVENTS_MS = 5000;
/** The minimum time between two requests for banners and competitors' logos, which change less often than odds. */
const BANNERS_INTERVAL_MS = 25_000;

const REQUESTS: Record<TopEventsList, EventsRequest> = {
  topLiveEvents: { live: true, top: true },
  topLineEvents: { live: false, top: true },
  upcomingEvents: { top: true },
};

/** The actions to dispatch when a list of events on the home page has loaded or failed to load. */
const eventsProviderSideEffectsCore = {
  topLiveEvents: {
    onSuccess: actions.fetchTopLiveEventsSuccess,
    onError: actions.fetchTopLiveEventsError,
  },
  topLineEvents: {
    onSuccess: actions.fetchTopLineEventsSuccess,
    onError: actions.fetchTopLineEventsError,
  },
  upcomingEvents: {
    onSuccess: actions.fetchUpcomingEventsSuccess,
    onError: actions.fetchUpcomingEventsError,
  },
};

/**
 * Creates the request for a list of events. If the stream that updates the events isn't open yet, the request also asks
 * for a cursor: the position in the server's messages at which the stream must start.
 */
function* createListRequest(list: TopEventsList) {
  const locale = yield* select(selectCurrentLangCode);
  const areUpdated = yield* select(selectIsTopEventsStreamOpen);
  const reqData: EventsRequest = { ...REQUESTS[list], locale, withCursor: areUpdated ? undefined : true };
  return { reqData, sideEffects: eventsProviderSideEffectsCore[list] };
}

const fetchList = (list: TopEventsList) =>
  function* () {
    const payload = yield* call(createListRequest, list);
    yield put(eventsProviderActions.fetchEvents(payload));
  };

function* keepCursor({ payload }: ReturnType<typeof actions.fetchUpcomingEventsSuccess>) {
  const { reqData, responseInfo } = payload;
  if (!reqData.withCursor) return;
  const cursor = getHeadersFetch(responseInfo.headers, 'x-cursor', false);
  yield put(eventsProviderActions.setCursorTopEvents({ cursor }));
}

const getBanners = (locale: string) =>
  cancellable((signal) => ApiManager.getApi(BannersApi).getBanners({ locale }, { signal }));

function* fetchBannersSaga() {
  try {
    const locale = yield* select(selectCurrentLangCode);
    const { data } = yield* call(getBanners, locale);
    yield put(actions.fetchBannersSuccess(data));
  } catch (error) {
    yield put(actions.fetchBannersError(getErrorOrUnknown(error)));
  }
}

/** True if the events have just been loaded during the app's start, so that the home page needn't load them again. */
const selectAreEventsFresh = (state: RootState) => {
  const { fetchItems, locale } = state.mainPageProvider.upcomingEvents;
  const { respondedAt = 0, error } = fetchItems;
  return Date.now() - respondedAt < FRESH_EVENTS_MS && !error && locale === selectCurrentLangCode(state);
};

const selectIsDown = (state: RootState) => !!selectUpcomingEventsError(state) && !!selectBannersError(state);

const { fetchUpcomingEventsSuccess, fetchUpcomingEventsError } = actions;

function* fetchInitDataSaga() {
  yield put(eventsProviderActions.setTopEventsSSEStatus({ type: PENDING }));
  // The app already requests the events while it starts. If it is still waiting for the response, don't send the same
  // request again.
  const isRefreshing = yield* select(selectIsMainPageRefreshing);
  const isUnanswered = yield* select(selectIsMainPageUnanswered);
  if (isRefreshing && isUnanswered) yield take([fetchUpcomingEventsSuccess, fetchUpcomingEventsError]);
  const areFresh = yield* select(selectAreEventsFresh);
  if (!areFresh) {
    // While the user sees events, load missing banners without showing their placeholder again. The events would move
    // when it disappears.
    const isEmpty = isUnanswered || (yield* select(selectIsDown));
    yield isEmpty ? put(actions.fetchBanners()) : fork(fetchBannersSaga);
    // Only open the stream of changed events after the events have loaded, because a message about an unknown event
    // would trigger a request for it.
    const payload = yield* call(createListRequest, 'upcomingEvents');
    yield call(fetchEventsSaga, { payload });
  }
  yield put(eventsProviderActions.subscribeTopEventsSSE({}));
}

function* refreshEvents(withCompetitorsLogo: boolean) {
  const payload = yield* call(createListRequest, 'upcomingEvents');
  const hadFailed = yield* select((state) => !!selectUpcomingEventsError(state));
  yield call(fetchEventsSaga, { payload: { ...payload, params: { withCompetitorsLogo } } });
  const hasFailed = yield* select((state) => !!selectUpcomingEventsError(state));
  const streamStatus = yield* select(selectTopEventChannelStatusType);
  // The server is available again, so reconnect the live updates of events now instead of waiting for the next
  // automatic retry.
  if (hadFailed && !hasFailed && streamStatus === ERROR)
    yield put(eventsProviderActions.subscribeTopEventsSSE({}));
}

/** True if a refresh should also load the banners and the competitors' logos, and not only the events. */
const selectNeedsImages = (state: RootState) => {
  const { respondedAt = 0 } = state.mainPageProvider.banners.fetchItems;
  return selectIsMainPageIncomplete(state) || Date.now() - respondedAt > BANNERS_INTERVAL_MS;
};

/**
 * Requests the banners as soon as the events have loaded. The home page then shows the events and empty room for the
 * banners at the same time, so nothing moves when the banners arrive.
 */
function* fetchBannersWithEvents() {
  const result = yield* take([fetchUpcomingEventsSuccess, fetchUpcomingEventsError]);
  if (fetchUpcomingEventsSuccess.match(result)) yield put(actions.fetchBanners());
}

function* refreshMainPageSaga() {
  const needsImages = yield* select(selectNeedsImages);
  const wasDown = yield* select(selectIsDown);
  if (wasDown) yield all([call(refreshEvents, needsImages), call(fetchBannersWithEvents)]);
  else yield all([call(refreshEvents, needsImages), ...(needsImages ? [call(fetchBannersSaga)] : [])]);
}

function* resubscribeSseMainPageSaga() {
  yield put(eventsProviderActions.resubscribeEventProbabilitiesSSE());
  // Don't open the stream of changed events before the home page has loaded its first events. `fetchInitDataSaga` opens
  // it then.
  const isUnanswered = yield* select(selectIsMainPageUnanswered);
  if (!isUnanswered) yield put(eventsProviderActions.resubscribeTopEventsSSE({}));
}

function* sortTopEvent({ payload: { event } }: ReturnType<typeof eventsProviderActions.eventChangedBySse>) {
  const isTopEvent = yield* select(selectIsTopEvent);
  yield put(actions.setTopEventSse({ event, isTop: isTopEvent(event) }));
}

export function* mainPageProviderSaga() {
  yield takeLatest(actions.fetchInitData, fetchInitDataSaga);
  yield takeLatest(actions.fetchTopLiveEvents, fetchList('topLiveEvents'));
  yield takeLatest(actions.fetchTopLineEvents, fetchList('topLineEvents'));
  yield takeLatest(actions.fetchUpcomingEvents, fetchList('upcomingEvents'));
  yield takeLatest(actions.fetchBanners, fetchBannersSaga);
  yield takeLatestPoll(actions.refreshMainPage, refreshMainPageSaga, selectCurrentLangCode);
  yield takeLatest(actions.resubscribeSseMainPage, resubscribeSseMainPageSaga);
  yield takeEvery(
    [
      actions.fetchTopLiveEventsSuccess,
      actions.fetchTopLineEventsSuccess,
      actions.fetchUpcomingEventsSuccess,
    ],
    keepCursor,
  );
  yield takeEvery(eventsProviderActions.eventChangedBySse, sortTopEvent);
}
