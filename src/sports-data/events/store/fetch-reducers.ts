import { original, type PayloadAction } from '@reduxjs/toolkit';
import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import type { Event, EventStatistics, SideStatistics } from '@/api/models/events';
import type { ItemList } from '@/api/models/lists';
import type { Tournament } from '@/api/models/tournaments';
import type {
  FetchEventPayload,
  FetchEventsPayload,
  FetchPayload,
  FetchScheduledLiveEventsPayload,
} from '../requests/fetch-payload';
import type { TournamentsRequest } from '../requests/tournaments-request';
import { sortEventPeriodScores } from '../utils/scores';
import { keepEqualFields, keepFieldsOutsideLists } from './merge-event';
import { acceptPageResponse } from './odds-record';
import type { EventsState } from './state';
import { getStoredEvent, storeResponse } from './store-event';

const getEventRequest = ({ events }: EventsState, eventId: number): RequestState => {
  events.fetchItem[eventId] ??= { ...requestInitialState };
  return events.fetchItem[eventId];
};

const endEventRequest = (state: EventsState, eventId: number, error: ErrorPayload | null = null) => {
  const request = getEventRequest(state, eventId);
  endRequest(request, error);
  request.loaded = true;
  return request;
};

type ResponseAction<Body> = PayloadAction<{ resData: Body }>;
/** A response with events. The higher its `sequence`, the newer its odds. */
type EventsAnswer<Body> = PayloadAction<{ resData: Body; sequence: number }>;
type Failure = PayloadAction<ErrorPayload>;

type FetchTournamentsPayload = FetchPayload<
  TournamentsRequest,
  { reqData: TournamentsRequest; resData: ItemList<Tournament> }
>;

const startList = ({ events }: EventsState, _: PayloadAction<FetchEventsPayload>) =>
  startRequest(events.fetchItems);

const startEvent = (state: EventsState, { payload }: PayloadAction<FetchEventPayload>) =>
  startRequest(getEventRequest(state, payload.reqData.eventId));

const storeEvents = (state: EventsState, { payload }: EventsAnswer<ItemList<Event>>) => {
  for (const event of payload.resData.items) {
    const whole = keepFieldsOutsideLists(getStoredEvent(state, event.id), event);
    storeResponse(state, whole, payload.sequence);
  }
};

/**
 * Sorts the periods of a match by number. Screens show the values of both sides next to each other, so both need the
 * same order.
 */
const putPeriodsInOrder = (side?: SideStatistics | null) => ({
  ...side,
  periodScores: sortEventPeriodScores(side?.periodScores),
  periodStats: side?.periodStats ?? [],
});

export const fetchReducers = {
  fetchEvents: startList,
  /**
   * @kept This app never dispatches this action. Requests live events, for example of one sport. A running
   * `fetchEventsLive` for other events is cancelled. `fetchEventsLine` does the same for upcoming events.
   */
  fetchEventsLive: startList,
  /** @kept This app never dispatches this action. */
  fetchEventsLine: startList,
  fetchFavouriteEvents: (
    { events }: EventsState,
    _: PayloadAction<{ withLinkedEvents?: boolean } | undefined>,
  ) => startRequest(events.fetchItems),
  fetchEventsSuccess: (state: EventsState, action: EventsAnswer<ItemList<Event>>) => {
    storeEvents(state, action);
    endRequest(state.events.fetchItems);
  },
  fetchEventsError: ({ events }: EventsState, { payload }: Failure) => endRequest(events.fetchItems, payload),
  /** Stores events without marking a request as completed, unlike `fetchEventsSuccess`. */
  eventsLoaded: storeEvents,

  /** @kept This app never dispatches this action. */
  fetchScheduledLiveEvents: ({ events }: EventsState, _: PayloadAction<FetchScheduledLiveEventsPayload>) =>
    startRequest(events.fetchScheduledLiveEvents),
  fetchScheduledLiveEventsSuccess: (state: EventsState, action: EventsAnswer<ItemList<Event>>) => {
    storeEvents(state, action);
    endRequest(state.events.fetchScheduledLiveEvents);
  },
  fetchScheduledLiveEventsError: ({ events }: EventsState, { payload }: Failure) =>
    endRequest(events.fetchScheduledLiveEvents, payload),

  /**
   * Requests an event, and cancels a running request for another event. Use `fetchEventEvery` to request several events
   * at the same time.
   */
  fetchEvent: startEvent,
  /** @kept This app never dispatches this action. */
  fetchEventEvery: startEvent,
  /** @kept This app never dispatches this action. */
  fetchEventProbabilities: (_state: EventsState, _: PayloadAction<FetchEventPayload>) => {},
  /** Only marks the request as completed. `eventUpdated` and `allOddsLoaded` have already stored the event. */
  fetchEventSuccess: (
    state: EventsState,
    { payload }: PayloadAction<{ resData: Pick<Event, 'id'>; requestedAt: number }>,
  ) => {
    endEventRequest(state, payload.resData.id).requestedAt = payload.requestedAt;
  },
  fetchEventError: (
    state: EventsState,
    { payload }: PayloadAction<{ eventId: number; error: ErrorPayload }>,
  ) => {
    endEventRequest(state, payload.eventId, payload.error);
  },
  /** Stores an event that was requested by its id. Lists that contain this event then show its new data. */
  eventUpdated: (state: EventsState, { payload: { resData, sequence } }: EventsAnswer<Event>) => {
    storeResponse(state, resData, sequence, acceptPageResponse);
  },
  /** @kept This app never dispatches this action. */
  addEventIfNotExists: ({ events }: EventsState, { payload }: PayloadAction<{ event: Event }>) => {
    events.entries[payload.event.id] ??= payload.event;
  },
  /** @kept This app never dispatches this action. */
  clearEvent: (state: EventsState, { payload }: PayloadAction<{ eventId: number }>) => {
    const { events, eventsStatistics, outcomes } = state;
    const { entries, lastUpdates, lastProbabilitiesVersion, allOdds } = events;
    const maps = [
      entries,
      lastUpdates,
      lastProbabilitiesVersion,
      allOdds,
      eventsStatistics.entries,
      outcomes,
    ];
    for (const map of maps) delete map[payload.eventId];
  },

  /** @kept This app never dispatches this action. */
  fetchTopLineLiveEvents: () => {},
  /** @kept This app never dispatches this action. */
  fetchLinkedEvents: (_state: EventsState, _: PayloadAction<{ events: Event[] }>) => {},
  /** @kept This app never dispatches this action. */
  fetchLinkedEventsAndComputeProbabilities: (_state: EventsState, _: PayloadAction<{ event: Event }>) => {},

  fetchTournaments: ({ tournaments }: EventsState, _: PayloadAction<FetchTournamentsPayload>) =>
    startRequest(tournaments.fetchItems),
  fetchTournamentsSuccess: (
    { tournaments }: EventsState,
    { payload }: ResponseAction<ItemList<Tournament>>,
  ) => {
    const stored = original(tournaments.entries);
    for (const tournament of payload.resData.items) {
      tournaments.entries[tournament.id] = keepEqualFields(stored?.[tournament.id], tournament);
    }
    endRequest(tournaments.fetchItems);
  },
  fetchTournamentsError: ({ tournaments }: EventsState, { payload }: Failure) =>
    endRequest(tournaments.fetchItems, payload),

  fetchEventStatistics: ({ eventsStatistics }: EventsState, _: PayloadAction<{ eventId: number }>) =>
    startRequest(eventsStatistics.fetchItem),
  fetchEventStatisticsSuccess: (
    { eventsStatistics }: EventsState,
    { payload }: PayloadAction<EventStatistics>,
  ) => {
    const { eventId } = payload;
    const stored = original(eventsStatistics.entries)?.[eventId];
    eventsStatistics.entries[eventId] = keepEqualFields(stored, {
      ...payload,
      homeStatistics: putPeriodsInOrder(payload.homeStatistics),
      awayStatistics: putPeriodsInOrder(payload.awayStatistics),
    });
    endRequest(eventsStatistics.fetchItem);
  },
  fetchEventStatisticsError: ({ eventsStatistics }: EventsState, { payload }: Failure) =>
    endRequest(eventsStatistics.fetchItem, payload),
};
