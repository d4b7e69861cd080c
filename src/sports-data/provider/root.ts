import type { RootState } from '@/core/store';
import { fork, takeEvery, takeLatest } from '@/core/store/effects';
import {
  takeEveryPoll,
  takeEveryRequest,
  takeLatestPoll,
  takeLatestRequest,
} from '@/core/store/take-latest-request';
import { selectCurrentLangCode } from '@/localization/languages';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchEventSaga, fetchEventStatisticsSaga } from '../events/workflows/fetch-event';
import { fetchEventsSaga, fetchScheduledLiveEventsSaga } from '../events/workflows/fetch-events';
import { fetchTopLineLiveEventsSaga } from '../events/workflows/fetch-top-events';
import {
  fetchLinkedEvents,
  fetchLinkedEventsAndComputeProbabilities,
} from '../events/workflows/linked-events';
import { fetchFavouritesEventsByIdsSaga } from '../favourites/favourite-events';
import { selectFavouriteEventsIds } from '../favourites/selectors';
import {
  resubscribeEventProbabilitiesSSESaga,
  subscribeEventProbabilitiesSSESaga,
  unsubscribeEventProbabilitiesSSESaga,
} from '../streams/event-odds';
import {
  resubscribeTopEventsSSESaga,
  subscribeUpdatesByTopEventsSSESaga,
  unsubscribeUpdatesByTopEventsSSESaga,
} from '../streams/top-events';
import { fetchTournamentsSaga } from '../tournaments/workflow';
import { watchEventPages } from '../unused-event-pages/workflow';

/**
 * If one of these values changes while the favourite events are being requested, the request is repeated. For example,
 * the user may have added another favourite.
 */
const selectFavouritesContext = (state: RootState) => [
  selectCurrentLangCode(state),
  selectFavouriteEventsIds(state),
];

function* watchFetches() {
  yield takeEveryPoll(actions.fetchEvents, fetchEventsSaga, selectCurrentLangCode);
  yield takeLatestRequest(actions.fetchEventsLive, fetchEventsSaga, selectCurrentLangCode);
  yield takeLatestRequest(actions.fetchEventsLine, fetchEventsSaga, selectCurrentLangCode);
  yield takeLatestPoll(actions.fetchEvent, fetchEventSaga, selectCurrentLangCode);
  yield takeEveryRequest(actions.fetchEventEvery, fetchEventSaga, selectCurrentLangCode);
  yield takeEveryRequest(actions.fetchEventProbabilities, fetchEventSaga, selectCurrentLangCode);
  yield takeLatestRequest(actions.fetchEventStatistics, fetchEventStatisticsSaga);
  yield takeLatestPoll(actions.fetchFavouriteEvents, fetchFavouritesEventsByIdsSaga, selectFavouritesContext);
  yield takeLatestRequest(actions.fetchTournaments, fetchTournamentsSaga, selectCurrentLangCode);
  yield takeLatest(actions.fetchScheduledLiveEvents, fetchScheduledLiveEventsSaga);
  yield takeLatest(actions.fetchTopLineLiveEvents, fetchTopLineLiveEventsSaga);
  yield takeLatest(actions.fetchLinkedEvents, ({ payload }) => fetchLinkedEvents(payload.events));
  yield takeLatest(actions.fetchLinkedEventsAndComputeProbabilities, ({ payload }) =>
    fetchLinkedEventsAndComputeProbabilities(payload.event),
  );
}

function* watchStreams() {
  yield takeLatest(actions.subscribeTopEventsSSE, subscribeUpdatesByTopEventsSSESaga());
  yield takeLatest(actions.unsubscribeTopEventsSSE, unsubscribeUpdatesByTopEventsSSESaga);
  yield takeLatest(actions.resubscribeTopEventsSSE, resubscribeTopEventsSSESaga);
  yield takeEvery(
    [actions.subscribeEventProbabilitiesSSE, actions.reloadEventProbabilitiesSSE],
    subscribeEventProbabilitiesSSESaga(),
  );
  yield takeEvery(actions.unsubscribeEventProbabilitiesSSE, unsubscribeEventProbabilitiesSSESaga);
  yield takeEvery(actions.resubscribeEventProbabilitiesSSE, resubscribeEventProbabilitiesSSESaga);
}

export function* eventsProviderSaga() {
  yield fork(watchFetches);
  yield fork(watchStreams);
  yield fork(watchEventPages);
}
