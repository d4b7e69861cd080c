import { getErrorOrUnknown } from '@/api/errors';
import type { Event } from '@/api/models/events';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { call, put, select, spawn } from '@/core/store/effects';
import { selectCurrentLangCode } from '@/localization/languages';
import { processLogosCompetitorsSaga } from '../../logos/workflow';
import { selectTopTagId } from '../../reference/selectors';
import { awaitTopTagId } from '../../reference/top-tag';
import {
  createGetEventsRequest,
  type EventsRequest,
  type FetchOptions,
  replaceGenericSport,
} from '../requests/events-request';
import { defaultParams, type FetchEventsPayload, type ScheduledLiveRequest } from '../requests/fetch-payload';
import { eventsProviderActions as actions } from '../store/slice';
import { renameOutcomes } from './event-loaded';
import { fetchAllEventsApi, fetchEventsApi, fetchScheduledLiveEventsApi } from './event-requests';
import { fetchLinkedEvents } from './linked-events';

export function* fetchLinkedEventsIfRequested(events: Event[], isRequested = false) {
  const areEnabled = yield* call(isFeatureFlagEnabledSaga, 'LINKED_EVENTS_ENABLED');
  if (areEnabled && isRequested) yield spawn(fetchLinkedEvents, events);
}

/** Requests events without storing them. Loads only one page, unless `fetch` is a function that loads all pages. */
export function* requestEvents(reqData: EventsRequest, params: FetchOptions, fetch = fetchEventsApi) {
  const langCode = yield* select(selectCurrentLangCode);
  const topTagId = yield* reqData.top ? call(awaitTopTagId) : select(selectTopTagId);
  const request = yield* call(createGetEventsRequest, reqData, langCode, topTagId, params);
  return yield* call(fetch, request);
}

/** Loads and stores a list of events. Then dispatches the actions that the caller has passed in `sideEffects`. */
export function* fetchEventsSaga({ payload }: { payload: FetchEventsPayload }) {
  const { reqData, sideEffects, params = defaultParams } = payload;
  try {
    const { resData, headers, requestedAt, sequence } = yield* call(
      requestEvents,
      reqData,
      params,
      fetchAllEventsApi,
    );
    yield put(actions.fetchEventsSuccess({ resData, sequence }));
    yield call(renameOutcomes, resData.items);
    if (sideEffects?.onSuccess)
      yield put(sideEffects.onSuccess({ reqData, resData, responseInfo: { headers, requestedAt } }));

    const events = resData.items;
    if (events.length > 0 && params.withCompetitorsLogo) yield call(processLogosCompetitorsSaga, { events });
    yield call(fetchLinkedEventsIfRequested, events, params.withLinkedEvents);
  } catch (thrown) {
    const error = getErrorOrUnknown(thrown);
    yield put(actions.fetchEventsError(error));
    if (sideEffects?.onError) yield put(sideEffects.onError(error));
  }
}

export function* fetchScheduledLiveEventsSaga({
  payload,
}: ReturnType<typeof actions.fetchScheduledLiveEvents>) {
  const { reqData, sideEffects, params = defaultParams } = payload;
  try {
    const locale = yield* select(selectCurrentLangCode);
    const request = yield* call(replaceGenericSport<ScheduledLiveRequest>, { ...reqData, locale }, params);
    const { resData, sequence } = yield* call(fetchScheduledLiveEventsApi, request);
    yield put(actions.fetchScheduledLiveEventsSuccess({ resData, sequence }));
    if (sideEffects?.onSuccess) yield put(sideEffects.onSuccess({ reqData, resData }));
    yield call(fetchLinkedEventsIfRequested, resData.items, params.withLinkedEvents);
  } catch (thrown) {
    const error = getErrorOrUnknown(thrown);
    yield put(actions.fetchScheduledLiveEventsError(error));
    if (sideEffects?.onError) yield put(sideEffects.onError(error));
  }
}
