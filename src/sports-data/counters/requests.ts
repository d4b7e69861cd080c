import dayjs from 'dayjs';
import { ApiManager, EventsApi, SportsCountersApi } from '@/api';
import { DATE_FORMAT } from '@/api/date-format';
import { toIdsMap } from '@/core/store';
import { cancellable } from '@/core/store/cancellable';
import { ActiveEventStatus } from '@/core/wire';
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

/**
 * The time at which the app started. The requests below count live events that were planned to start before this time,
 * and upcoming events that start after it.
 */
const START = dayjs().format(DATE_FORMAT);

/** Requests for the number of events of each kind, such as live events. */
export const DefaultCountersReq = {
  LIVE: { live: true, statuses: ACTIVE_STATUSES, scheduledTo: START },
  LINE: { live: false, statuses: ACTIVE_STATUSES, scheduledFrom: START },
  CALENDAR: { statuses: ['PLANNING'], scheduledFrom: START },
  /** Counts running events as well as ended ones, because the list of results contains both. */
  RESULTS: {
    statuses: ['TRADING', 'SUSPENDED', 'OPEN', 'CANCELLED', 'INTERRUPTED', 'POSTPONED', 'ENDED', 'CLOSED'],
  },
} satisfies Record<keyof typeof ESportsCounterType, EventCountersRequest>;

/**
 * Sorts the fields of a request and the values in its lists, so that equal requests have the same URL. The app uses the
 * URL to notice that a request keeps failing, and then sends it less often.
 */
export const formatFetchEventCountersReqData = <Request extends object>(request: Request): Request =>
  Object.fromEntries(
    Object.entries(request)
      .sort(([first], [second]) => first.localeCompare(second))
      .map(([name, value]) => [name, Array.isArray(value) ? [...value].sort() : value]),
  ) as Request;

/**
 * @kept Not used by this app, but by other apps that share this code and count the events of a filtered list. Converts
 * the filters of the list to a request for the number of events.
 */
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

/**
 * @kept Not used by this app, but by other apps that share this code. Converts a request for tournaments to a request
 * for the number of their events.
 */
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
