import { ApiManager, EventsApi, SportsCountersApi } from '@/api';
import { toIdsMap } from '@/core/store';
import { withdrawable } from '@/core/store/withdrawable';
import type { TournamentsRequest } from '../events/requests/tournaments-request';

type RequestOf<Method extends (...parameters: never[]) => unknown> = NonNullable<Parameters<Method>[0]>;

export type LiveCountersRequest = RequestOf<SportsCountersApi['getLiveSportsCounters']>;
export type LineCountersRequest = RequestOf<SportsCountersApi['getLineSportsCounters']>;
export type EventCountersRequest = RequestOf<EventsApi['getEventCounters']>;

export const getLiveSportsCounters = (request: LiveCountersRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(SportsCountersApi);
    return toIdsMap((await api.getLiveSportsCounters(request, { signal })).data.items);
  });

export const getLineSportsCounters = (request: LineCountersRequest) =>
  withdrawable(async (signal) => {
    const api = ApiManager.getApi(SportsCountersApi);
    return toIdsMap((await api.getLineSportsCounters(request, { signal })).data.items);
  });

export const getEventCounters = async (request: EventCountersRequest) => {
  const { bySport, byTournament } = (await ApiManager.getApi(EventsApi).getEventCounters(request)).data;
  return { bySport: toIdsMap(bySport), byTournament: toIdsMap(byTournament) };
};

/** @kept For the events of the tournaments that a request asks for. */
export const mapGetTournamentsRequestToGetTournamentsCounters = ({
  eventStatuses,
  eventHasLineOutcomes,
  sportIds,
  scheduledTo,
  scheduledFrom,
  searchQuery,
  searchQueryFields,
  locale,
  includeSubsports,
}: TournamentsRequest): EventCountersRequest => ({
  statuses: eventStatuses,
  hasLineOutcomes: eventHasLineOutcomes,
  sportIds,
  scheduledTo,
  scheduledFrom,
  searchQuery,
  searchQueryFields,
  locale,
  includeSubsports,
});
