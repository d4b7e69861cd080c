import dayjs from 'dayjs';
import { ApiManager, EventsApi, SportsCountersApi } from '@/api';
import { toIdsMap } from '@/core/store';
import { cancellable } from '@/core/store/cancellable';
import { ActiveEventStatus } from '@/core/wire';
import { DATE_FORMAT } from '../events/requests/date-format';
import type { EventsRequest } from '../events/requests/events-request';
import type { TournamentsRequest } from '../events/requests/tournaments-request';
import type { ESportsCounterType } from './counter-types';

type RequestOf<Method extends (...parameters: never[]) => unknown> = NonNullable<Parameters<Method>[0]>;

export type LiveCountersRequest = RequestOf<SportsCountersApi['getLiveSportsCounters']>;
export type LineCountersRequest = RequestOf<SportsCountersApi['getLineSportsCounters']>;
export type EventCountersRequest = RequestOf<EventsApi['getEventCounters']>;

export const getLiveSportsCounters = (request: LiveCountersRequest) =>
  cancellable(async (signal) => {
    const api = ApiManager.getApi(SportsCountersApi);
    return toIdsMap((await api.getLiveSportsCounters(request, { signal })).data.items);
  });

export const getLineSportsCounters = (request: LineCountersRequest) =>
  cancellable(async (signal) => {
    const api = ApiManager.getApi(SportsCountersApi);
    return toIdsMap((await api.getLineSportsCounters(request, { signal })).data.items);
  });

export const getEventCounters = async (request: EventCountersRequest) => {
  const { bySport, byTournament } = (await ApiManager.getApi(EventsApi).getEventCounters(request)).data;
  return { bySport: toIdsMap(bySport), byTournament: toIdsMap(byTournament) };
};

const ACTIVE_STATUSES = Object.values(ActiveEventStatus).map((status) => status.replace('EVENT_', ''));

/** When the app was started. Whoever counts what is on goes on with the time himself. */
const START = dayjs().format(DATE_FORMAT);

/** What each list has events of. */
export const DefaultCountersReq = {
  LIVE: { live: true, statuses: ACTIVE_STATUSES, scheduledTo: START },
  LINE: { live: false, statuses: ACTIVE_STATUSES, scheduledFrom: START },
  CALENDAR: { statuses: ['PLANNING'], scheduledFrom: START },
  /** All events that have begun. */
  RESULTS: {
    statuses: ['TRADING', 'SUSPENDED', 'OPEN', 'CANCELLED', 'INTERRUPTED', 'POSTPONED', 'ENDED', 'CLOSED'],
  },
} satisfies Record<keyof typeof ESportsCounterType, EventCountersRequest>;

/** With its fields and lists in alphabetical order: so the same question has the same address, whoever asks. */
export const formatFetchEventCountersReqData = <Request extends object>(request: Request): Request =>
  Object.fromEntries(
    Object.entries(request)
      .sort(([first], [second]) => first.localeCompare(second))
      .map(([name, value]) => [name, Array.isArray(value) ? [...value].sort() : value]),
  ) as Request;

/** @kept For the events of a list under such filters. */
export const mapGetEventsListFiltersToGetEventCounters = ({
  live,
  statuses,
  scheduledTo,
  scheduledFrom,
  includeSubsports,
  hasLineOutcomes,
  hasActiveLineOutcomes,
}: EventsRequest): EventCountersRequest => ({
  live,
  statuses,
  scheduledTo,
  scheduledFrom,
  includeSubsports,
  hasLineOutcomes: hasActiveLineOutcomes ?? hasLineOutcomes,
});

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
