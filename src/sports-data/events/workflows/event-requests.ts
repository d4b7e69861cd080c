import type { AxiosResponse } from 'axios';
import { call, select } from 'redux-saga/effects';
import { ApiManager, EventsApi } from '@/api';
import type { Event, EventStatistics, EventsPage } from '@/api/models/events';
import { EFeatureFlags, isFeatureFlagEnabledSaga } from '@/core/config';
import { withdrawable } from '@/core/store/withdrawable';
import { selectCurrentLangCode } from '@/localization/languages';
import { nextTask } from '@/platform/next-task';
import { type EventsRequest, limitPageSize } from '../requests/events-request';
import type { EventRequest, ScheduledLiveRequest } from '../requests/fetch-payload';

const getApi = () => ApiManager.getApi(EventsApi);

const getEvents = (request: EventsRequest) =>
  withdrawable((signal) => getApi().getEvents(request, { signal }));
const getEventsV2 = (request: EventsRequest) =>
  withdrawable((signal) => getApi().getEventsV2(request, { signal }));
const getScheduledLiveEvents = (request: ScheduledLiveRequest) =>
  withdrawable((signal) => getApi().getScheduledLiveEvents(request, { signal }));
const getEvent = (request: EventRequest & { locale: string }) =>
  withdrawable((signal) => getApi().getEvent(request, { signal }));
const getEventStatistics = (request: { eventId: number }) =>
  withdrawable((signal) => getApi().getEventStatistics(request, { signal }));

/** A public network answers with its log-in page. What isn't an event would break every screen that lists it. */
const isEvent = (answer: Partial<Event> | null) => !!answer?.tournament && !!answer.competitors;

/** Reading an answer of more events is work enough for one task, and so is storing them. */
const MANY = 50;

// Steps for workflows. A failure is thrown.

export function* fetchEventsApi(request: EventsRequest) {
  const isNewEndpoint: boolean = yield call(isFeatureFlagEnabledSaga, EFeatureFlags.NEW_EVENTS_ENDPOINT);
  const isPaged = isNewEndpoint && !request.ids;
  const { data, headers }: AxiosResponse<EventsPage> = yield call(
    isNewEndpoint ? getEventsV2 : getEvents,
    isPaged ? { ...request, pageSize: limitPageSize(request.pageSize) } : request,
  );
  if (data.items.length > MANY) yield call(nextTask);
  return { resData: { ...data, items: data.items.filter(isEvent) }, headers };
}
export type EventsAnswer = { resData: EventsPage; headers: unknown };

export function* fetchScheduledLiveEventsApi(request: ScheduledLiveRequest) {
  const { data }: AxiosResponse<EventsPage> = yield call(getScheduledLiveEvents, request);
  return data;
}

export function* loadEventsBy(ids: number[]) {
  if (ids.length === 0) return [];
  const locale: string = yield select(selectCurrentLangCode);
  const { resData }: EventsAnswer = yield call(fetchEventsApi, { ids, locale });
  return resData.items;
}

export function* fetchEventApi(request: EventRequest) {
  const locale: string = yield select(selectCurrentLangCode);
  const answer: AxiosResponse<Event> = yield call(getEvent, { ...request, locale });
  if (!isEvent(answer.data)) throw new Error('The answer is no event');
  return answer;
}

export function* fetchEventStatisticsApi(eventId: number) {
  const { data }: AxiosResponse<EventStatistics> = yield call(getEventStatistics, { eventId });
  return data;
}
