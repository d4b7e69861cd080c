import { ApiManager, EventResultsApi, SportsCountersApi } from '@/api';
import type { EventResultsPage } from '@/api/models/results';
import { toIdsMap } from '@/core/store';
import { withdrawable } from '@/core/store/withdrawable';
import { withName } from '@/sports-data/events/requests/whole-records';

type RequestOf<Method extends (...parameters: never[]) => unknown> = NonNullable<Parameters<Method>[0]>;

type ResultsRequest = RequestOf<EventResultsApi['getEventResults']>;
type ResultSportsCountersRequest = RequestOf<SportsCountersApi['getResultSportsCounters']>;

export type ResultsRequestV2 = RequestOf<EventResultsApi['getEventResultsV2']>;
export type EventResultCountersRequest = RequestOf<EventResultsApi['getEventResultCounters']>;

/** A result that comes incomplete costs itself at most, not the whole day. */
const readResults = (page: EventResultsPage): EventResultsPage => ({
  ...page,
  items: page.items.flatMap((result) =>
    result.tournament
      ? {
          ...result,
          tournament: withName(result.tournament),
          competitors: (result.competitors ?? []).map(withName),
        }
      : [],
  ),
});

// What has become the question of another day, sport or text is withdrawn: a whole day is a large answer.

export const getEventResults = (request: ResultsRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    return readResults((await api.getEventResults(request, { signal })).data);
  });

export const getResultSportsCounters = (request: ResultSportsCountersRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(SportsCountersApi);
    return (await api.getResultSportsCounters(request, { signal })).data;
  });

export const getEventResultsV2 = (request: ResultsRequestV2) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    return readResults((await api.getEventResultsV2(request, { signal })).data);
  });

export const getEventResultCounters = (request: EventResultCountersRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    const { bySport, byTournament } = (await api.getEventResultCounters(request, { signal })).data;
    return { bySport: toIdsMap(bySport), byTournament: toIdsMap(byTournament) };
  });
