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
import { keepNews, mergeEvent } from '../store/merge-event';
import { nextMoment } from '../store/odds-age';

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

/** As many events are compared with the stored ones in one task. */
const PORTION = 25;

/**
 * Storing many events at once would stop a scrolling list: what is known of them already is found out before. What a
 * stream tells meanwhile is newer than the answer.
 */
function* mergeWithStored(fresh: Event[]) {
  const known = yield* select(getEvents);
  const merged: Event[] = [];
  for (let start = 0; start < fresh.length; start += PORTION) {
    yield call(nextTask);
    merged.push(...fresh.slice(start, start + PORTION).map((event) => mergeEvent(known[event.id], event)));
  }
  const stored = yield* select(getEvents);
  return merged.map((event) => {
    const { probabilities } = event;
    const current = keepNews(event, known[event.id], stored[event.id]);
    // The store itself knows which of the odds are newer.
    return current.probabilities === probabilities ? current : { ...current, probabilities };
  });
}

const mergeIfLong = (fresh: Event[]) => (fresh.length > PORTION ? mergeWithStored(fresh) : fresh);

/** When the request left, by the device's clock: what the answer tells may be as old. */
interface Asked {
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
  /** When they were asked for, as `nextMoment` counts: by it the store knows late odds. */
  moment: number;
}
interface PageAnswer extends DatedEvents {
  headers: unknown;
}
export type EventsAnswer = PageAnswer & Asked;
export type EventAnswer = AxiosResponse<Event> & Asked;

function* askForPage(request: EventsRequest): Generator<unknown, PageAnswer, never> {
  const askedFor = nextMoment();
  const isNewEndpoint = yield* call(isFeatureFlagEnabledSaga, 'NEW_EVENTS_ENDPOINT');
  const isPaged = isNewEndpoint && !request.ids;
  const { data, headers } = yield* call(
    isNewEndpoint ? askForEventsV2 : askForEvents,
    isPaged ? { ...request, pageSize: limitPageSize(request.pageSize) } : request,
  );
  // A stream tells only what has changed since the answer that it goes on from: that one always counts. One that flows by
  // now went on from an earlier answer, and may have overtaken this one.
  const areFlowing = yield* select(selectAreTopEventsFlowing);
  const moment = request.withCursor && !areFlowing ? nextMoment() : askedFor;
  const items = yield* call(mergeIfLong, data.items);
  return { resData: { ...data, items }, headers, moment };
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
  const moment = nextMoment();
  const { data } = yield* call(getScheduledLiveEvents, request);
  return { resData: data, moment };
}

export function* loadEventsBy(ids: number[]) {
  if (ids.length === 0) return { resData: { items: [] }, moment: nextMoment() };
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
