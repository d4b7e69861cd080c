import { ApiManager, EventResultsApi, SportsCountersApi } from '@/api';
import { toIdsMap } from '@/core/store';
import { withdrawable } from '@/core/store/withdrawable';

type RequestOf<Method extends (...parameters: never[]) => unknown> = NonNullable<Parameters<Method>[0]>;

export type ResultsRequest = RequestOf<EventResultsApi['getEventResults']>;
type ResultSportsCountersRequest = RequestOf<SportsCountersApi['getResultSportsCounters']>;

export type ResultsRequestV2 = RequestOf<EventResultsApi['getEventResultsV2']>;
export type EventResultCountersRequest = RequestOf<EventResultsApi['getEventResultCounters']>;

// What has become the question of another day, sport or text is withdrawn: a whole day is a large answer.

export const getEventResults = (request: ResultsRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    return (await api.getEventResults(request, { signal })).data;
  });

export const getResultSportsCounters = (request: ResultSportsCountersRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(SportsCountersApi);
    return (await api.getResultSportsCounters(request, { signal })).data;
  });

export const getEventResultsV2 = (request: ResultsRequestV2) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    return (await api.getEventResultsV2(request, { signal })).data;
  });

export const getEventResultCounters = (request: EventResultCountersRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(EventResultsApi);
    const { bySport, byTournament } = (await api.getEventResultCounters(request, { signal })).data;
    return { bySport: toIdsMap(bySport), byTournament: toIdsMap(byTournament) };
  });
