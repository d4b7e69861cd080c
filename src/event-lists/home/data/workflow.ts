import { ApiManager, BannersApi } from '@/api';
import { getErrorOrUnknown } from '@/api/errors';
import { EEventMessageSSEType } from '@/api/streams';
import type { RootState } from '@/core/store';
import { all, call, put, select, take, takeEvery, takeLatest } from '@/core/store/effects';
import { takeLatestPoll } from '@/core/store/take-latest-request';
import { withdrawable } from '@/core/store/withdrawable';
import { getHeadersFetch } from '@/core/utils/headers';
import { selectCurrentLangCode } from '@/localization/languages';
import type { EventsRequest } from '@/sports-data/events/requests/events-request';
import { selectAreTopEventsFlowing } from '@/sports-data/events/selectors';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { fetchEventsSaga } from '@/sports-data/events/workflows/fetch-events';
import { selectTopEventChannelStatusType } from '@/sports-data/streams/selectors';
import {
  selectBannersError,
  selectIsMainPageIncomplete,
  selectIsTopEvent,
  selectUpcomingEventsError,
} from './selectors';
import { eventsProviderSideEffectsCore } from './side-effects';
import { mainPageProviderActions as actions, type TopEventsList } from './slice';

const { ERROR, PENDING } = EEventMessageSSEType;

/** Milliseconds for which an answer needn't be asked for again. */
const STILL_NEW = 5000;
/** Banners and crests hardly change, and mustn't be asked for as often as odds that no stream tells of. */
const LASTING = 25_000;

const REQUESTS: Record<TopEventsList, EventsRequest> = {
  topLiveEvents: { live: true, top: true },
  topLineEvents: { live: false, top: true },
  upcomingEvents: { top: true },
};

/** Asks from where the updates go on, unless they come. */
function* createListRequest(list: TopEventsList) {
  const locale = yield* select(selectCurrentLangCode);
  const areUpdated = yield* select(selectAreTopEventsFlowing);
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
  withdrawable((signal) => ApiManager.getApi(BannersApi).getBanners({ locale }, { signal }));

function* fetchBannersSaga() {
  try {
    const locale = yield* select(selectCurrentLangCode);
    const { data } = yield* call(getBanners, locale);
    yield put(actions.fetchBannersSuccess(data));
  } catch (error) {
    yield put(actions.fetchBannersError(getErrorOrUnknown(error)));
  }
}

/** The start has asked already, if the page opens soon enough after it. The banners may still be on their way. */
const selectIsStartHere = (state: RootState) => {
  const { fetchItems, locale } = state.mainPageProvider.upcomingEvents;
  const { answeredAt = 0, error } = fetchItems;
  return Date.now() - answeredAt < STILL_NEW && !error && locale === selectCurrentLangCode(state);
};

function* fetchInitDataSaga() {
  yield put(eventsProviderActions.setTopEventsSSEStatus({ type: PENDING }));
  const isHere = yield* select(selectIsStartHere);
  if (!isHere) {
    yield put(actions.fetchBanners());
    // The updates wait for the events: a message about one that isn't there would have it fetched by itself.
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
  // The server is well again, and the stream would wait for longer.
  if (hadFailed && !hasFailed && streamStatus === ERROR)
    yield put(eventsProviderActions.subscribeTopEventsSSE({}));
}

/** While nothing comes, one question at a time is enough. */
const selectIsDown = (state: RootState) => !!selectUpcomingEventsError(state) && !!selectBannersError(state);

const selectNeedsAll = (state: RootState) => {
  const { answeredAt = 0 } = state.mainPageProvider.banners.fetchItems;
  return selectIsMainPageIncomplete(state) || Date.now() - answeredAt > LASTING;
};

/** With the first events they have their place again, and don't push them from under a finger when they come. */
function* fetchBannersWithEvents() {
  const answer = yield* take([actions.fetchUpcomingEventsSuccess, actions.fetchUpcomingEventsError]);
  if (actions.fetchUpcomingEventsSuccess.match(answer)) yield put(actions.fetchBanners());
}

function* refreshMainPageSaga() {
  const needsAll = yield* select(selectNeedsAll);
  const wasDown = yield* select(selectIsDown);
  if (wasDown) yield all([call(refreshEvents, needsAll), call(fetchBannersWithEvents)]);
  else yield all([call(refreshEvents, needsAll), ...(needsAll ? [call(fetchBannersSaga)] : [])]);
}

function* resubscribeSseMainPageSaga() {
  yield put(eventsProviderActions.resubscribeEventProbabilitiesSSE());
  yield put(eventsProviderActions.resubscribeTopEventsSSE({}));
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
