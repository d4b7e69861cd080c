import type { AxiosResponse } from 'axios';
import { ApiManager, EventsApi } from '@/api';
import type { Event, EventsPage } from '@/api/models/events';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { cancellable } from '@/core/store/cancellable';
import { call, select } from '@/core/store/effects';
import { PaginationKeyDirection } from '@/core/wire';
import { selectCurrentLangCode } from '@/localization/languages';
import { nextTask } from '@/platform/next-task';
import { type EventsRequest, limitPageSize } from '../requests/events-request';
import type { EventRequest, ScheduledLiveRequest } from '../requests/fetch-payload';
import { getEvents, selectAreTopEventsFlowing } from '../selectors';
import { mergeEvent } from '../store/merge-event';
import { nextSequence } from '../store/odds-record';

const getApi = () => ApiManager.getApi(EventsApi);

const askForEvents = (request: EventsRequest) =>
  cancellable((signal) => getApi().getEvents(request, { signal }));
const askForEventsV2 = (request: EventsRequest) =>
  cancellable((signal) => getApi().getEventsV2(request, { signal }));
const getScheduledLiveEvents = (request: ScheduledLiveRequest) =>
  cancellable((signal) => getApi().getScheduledLiveEvents(request, { signal }));
const getEvent = (request: EventRequest & { locale: string }) =>
  cancellable((signal) => getApi().getEvent(request, { signal }));
const getEventStatistics = (request: { eventId: number }) =>
  cancellable((signal) => getApi().getEventStatistics(request, { signal }));

/** Events that are compared with the stored ones in one task. */
const BATCH_SIZE = 25;

/** Finds the unchanged parts of many events before they are stored, because one long task would stop a scrolling list. */
function* mergeWithStored(fresh: Event[]) {
  const stored = yield* select(getEvents);
  const merged: Event[] = [];
  for (let start = 0; start < fresh.length; start += BATCH_SIZE) {
    yield call(nextTask);
    const batch = fresh.slice(start, start + BATCH_SIZE);
    merged.push(...batch.map((event) => mergeEvent(stored[event.id], event)));
  }
  return merged;
}

const mergeIfLong = (fresh: Event[]) => (fresh.length > BATCH_SIZE ? mergeWithStored(fresh) : fresh);

interface Asked {
  /** When the request was sent, by the device's clock. Its data may be as old. */
  askedAt: number;
}

/** Names come in the language that they were asked for in. When that is left meanwhile, they are asked for anew. */
function* askInCurrentLanguage<Answer>(
  ask: (locale: string) => Promise<Answer> | Generator<unknown, Answer, never>,
): Generator<unknown, Answer & Asked, never> {
  for (;;) {
    const locale = yield* select(selectCurrentLangCode);
    const askedAt = Date.now();
    const answer = yield* call(ask, locale);
    const current = yield* select(selectCurrentLangCode);
    if (current === locale) return { ...answer, askedAt };
  }
}

export interface DatedEvents {
  resData: EventsPage;
  /** The number of the request, from `nextSequence`: the store ignores what is older than a later message. */
  sequence: number;
}
interface PageAnswer extends DatedEvents {
  headers: unknown;
}
export type EventsAnswer = PageAnswer & Asked;
export type EventAnswer = AxiosResponse<Event> & Asked;

function* askForPage(request: EventsRequest): Generator<unknown, PageAnswer, never> {
  const requested = nextSequence();
  const isNewEndpoint = yield* call(isFeatureFlagEnabledSaga, 'NEW_EVENTS_ENDPOINT');
  const isPaged = isNewEndpoint && !request.ids;
  const { data, headers } = yield* call(
    isNewEndpoint ? askForEventsV2 : askForEvents,
    isPaged ? { ...request, pageSize: limitPageSize(request.pageSize) } : request,
  );
  // A stream continues from the response that carries its cursor. So that response counts as new, whatever messages came
  // before it, unless the stream is open already: then it continued from an earlier one.
  const areFlowing = yield* select(selectAreTopEventsFlowing);
  const sequence = request.withCursor && !areFlowing ? nextSequence() : requested;
  const items = yield* call(mergeIfLong, data.items);
  return { resData: { ...data, items }, headers, sequence };
}

/** Follows the pages to the last one; a key that comes again would lead in a circle. */
function* askForAllPages(request: EventsRequest): Generator<unknown, PageAnswer, never> {
  const first = yield* call(askForPage, request);
  const isPaged = yield* call(isFeatureFlagEnabledSaga, 'NEW_EVENTS_ENDPOINT');
  let pageKey = first.resData.paginationKeyForward;
  // Whoever names a size or a page wants no more.
  if (!isPaged || !pageKey || request.ids || request.pageSize || request.pageKey) return first;
  // An event that moves up or down meanwhile stands on two pages.
  const events = new Map(first.resData.items.map((event) => [event.id, event]));
  const pageKeys = new Set<string>();
  while (pageKey && !pageKeys.has(pageKey)) {
    pageKeys.add(pageKey);
    const next: EventsRequest = {
      ...request,
      withCursor: undefined,
      pageKey,
      pageKeyDirection: PaginationKeyDirection.Forward,
    };
    const { resData } = yield* call(askForPage, next);
    for (const event of resData.items) events.set(event.id, event);
    pageKey = resData.paginationKeyForward;
  }
  const items = yield* call(mergeIfLong, [...events.values()]);
  return { ...first, resData: { items } };
}

// Steps for workflows. A failure is thrown.

export const fetchEventsApi = (request: EventsRequest) =>
  askInCurrentLanguage((locale) => askForPage({ ...request, locale }));

/** The whole list, however many pages the server gives it in. */
export const fetchAllEventsApi = (request: EventsRequest) =>
  askInCurrentLanguage((locale) => askForAllPages({ ...request, locale }));

export function* fetchScheduledLiveEventsApi(request: ScheduledLiveRequest) {
  const sequence = nextSequence();
  const { data } = yield* call(getScheduledLiveEvents, request);
  return { resData: data, sequence };
}

export function* loadEventsBy(ids: number[]) {
  if (ids.length === 0) return { resData: { items: [] }, sequence: nextSequence() };
  return yield* call(fetchEventsApi, { ids });
}

export function* fetchEventApi(request: EventRequest) {
  return yield* call(askInCurrentLanguage<AxiosResponse<Event>>, (locale) =>
    getEvent({ ...request, locale }),
  );
}

export function* fetchEventStatisticsApi(eventId: number) {
  const { data } = yield* call(getEventStatistics, { eventId });
  return data;
}
