import { ApiManager, EventResultsApi, SportsCountersApi } from '@/api';
import { toIdsMap } from '@/core/store';
import { cancellable } from '@/core/store/cancellable';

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
