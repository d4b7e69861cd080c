import { ApiManager, EventResultsApi, SportsCountersApi } from '@/api';
import type { EventResult, EventResultsPage } from '@/api/models/results';
import { toIdsMap } from '@/core/store';
import { cancellable } from '@/core/store/cancellable';
import { call, select } from '@/core/store/effects';
import { selectCurrentLangCode } from '@/localization/languages';
import { DefaultCountersReq } from '@/sports-data/counters/requests';
import { getLinkedEventsIds } from '@/sports-data/events/utils/linked-events';

/** The number of results per page. Pages are larger only if the app requests many results by their ids. */
export const MIN_PAGE_SIZE = 20;

/** The statuses of the events in the list of results, which contains running events as well as ended ones. */
export const defaultResultsStatuses = DefaultCountersReq.RESULTS.statuses;

type RequestOf<Method extends (...parameters: never[]) => unknown> = NonNullable<Parameters<Method>[0]>;

export type ResultsRequest = RequestOf<EventResultsApi['getEventResults']>;
type ResultSportsCountersRequest = RequestOf<SportsCountersApi['getResultSportsCounters']>;

export type ResultsRequestV2 = RequestOf<EventResultsApi['getEventResultsV2']>;
export type EventResultCountersRequest = RequestOf<EventResultsApi['getEventResultCounters']>;

// All requests below can be cancelled. For example, if the user selects another day while results are loading, the app
// cancels the request, because it no longer needs the response.

export const getEventResults = (request: ResultsRequest) =>
  cancellable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    return (await api.getEventResults(request, { signal })).data;
  });

export const getResultSportsCounters = (request: ResultSportsCountersRequest) =>
  cancellable(async (signal) => {
    const api = ApiManager.getApi(SportsCountersApi);
    return (await api.getResultSportsCounters(request, { signal })).data;
  });

export const getEventResultsV2 = (request: ResultsRequestV2) =>
  cancellable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    return (await api.getEventResultsV2(request, { signal })).data;
  });

export const getEventResultCounters = (request: EventResultCountersRequest) =>
  cancellable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    const { bySport, byTournament } = (await api.getEventResultCounters(request, { signal })).data;
    return { bySport: toIdsMap(bySport), byTournament: toIdsMap(byTournament) };
  });

/** Requests the results of the events with the given ids. */
type RequestByIds = (request: {
  ids: number[];
  locale: string;
  pageSize?: number;
}) => Promise<EventResultsPage>;

export function* loadResult(request: RequestByIds, eventId: number) {
  const locale = yield* select(selectCurrentLangCode);
  const { items } = yield* call(request, { ids: [eventId], locale });
  if (items.length === 0) throw new Error('Event not found');
  return items;
}

export function* loadResults(request: RequestByIds, ids: number[]) {
  if (ids.length === 0) return [];
  const locale = yield* select(selectCurrentLangCode);
  const pageSize = Math.max(ids.length, MIN_PAGE_SIZE);
  const { items } = yield* call(request, { ids, locale, pageSize });
  return items;
}

export const loadLinkedResults = (request: RequestByIds, results: readonly EventResult[]) =>
  loadResults(request, getLinkedEventsIds(results));
