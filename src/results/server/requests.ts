import { ApiManager, EventResultsApi, SportsCountersApi } from '@/api';
import { withdrawable } from '@/core/store/withdrawable';

type RequestOf<Method extends (...parameters: never[]) => unknown> = NonNullable<Parameters<Method>[0]>;

export type ResultsRequest = RequestOf<EventResultsApi['getEventResults']>;
export type ResultSportsCountersRequest = RequestOf<SportsCountersApi['getResultSportsCounters']>;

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
