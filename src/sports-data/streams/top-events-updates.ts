import type { Action } from '@reduxjs/toolkit';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import { delayUntilVisible } from '@/core/store/app-return';
import { call, delay, fork, join, put, race, select, spawn, take } from '@/core/store/effects';
import { EventStatus } from '@/core/wire';
import { selectEventById, selectListOddsState, selectListResponseSequence } from '../events/selectors';
import { nextSequence } from '../events/store/odds-record';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchEventInitiallySaga } from '../events/workflows/fetch-event';
import { fetchEventsInBackground } from '../events/workflows/linked-events';

/**
 * When the server accepts bets on a match again, it tells all phones at the same moment. Each phone waits for a random
 * time up to this limit before it requests the new odds, so that the server isn't overloaded.
 */
const MAX_REQUEST_DELAY_MS = 2000;
/**
 * When users can bet on a suspended event again, the app requests its new odds at most this many times. The first
 * responses may still contain the old odds.
 */
const MAX_REQUESTS = 8;
const LONGEST_PAUSE_MS = 4000;
/**
 * The app waits at most this time for a response with new odds before it sends the next request. Otherwise, one slow
 * response would delay the odds of other events.
 */
const LONGEST_WAIT_MS = 3000;

/**
 * Creates the function that requests new odds when the suspension of events ends. Event lists show an event as
 * suspended until its new odds arrive. One request contains all such events, because the suspension of many events can
 * end at the same time.
 */
const createOddsRenewal = () => {
  /** How many times the odds of an event were requested since its suspension ended, by event id. */
  const requestCounts = new Map<number, number>();
  let isRunning = false;

  function* forgetEventsWithNewOdds() {
    const state = yield* select();
    for (const id of requestCounts.keys())
      if (selectListOddsState(state, id) !== 'suspended') requestCounts.delete(id);
  }

  function* requestOdds() {
    while (true) {
      yield* forgetEventsWithNewOdds();
      const fewest = Math.min(...requestCounts.values());
      // Stop requesting odds if all events have new ones, or after `MAX_REQUESTS` requests for each of the other
      // events.
      if (fewest >= MAX_REQUESTS) return;
      yield call(delayUntilVisible, Math.random() * (fewest === 0 ? MAX_REQUEST_DELAY_MS : LONGEST_PAUSE_MS));
      yield* forgetEventsWithNewOdds();
      const ids = [...requestCounts.keys()];
      for (const id of ids) requestCounts.set(id, (requestCounts.get(id) ?? 0) + 1);
      const request = yield* spawn(fetchEventsInBackground, ids);
      yield race([join(request), delay(LONGEST_WAIT_MS)]);
    }
  }

  /**
   * Call this function for each live update that contains the status of an event. It requests new odds when a
   * suspension ends, and stops requesting them when another one begins.
   */
  return function* (eventId: number, status: EventStatus) {
    if (status === EventStatus.Suspended) requestCounts.delete(eventId);
    else if ((requestCounts.get(eventId) ?? MAX_REQUESTS) >= MAX_REQUESTS) requestCounts.set(eventId, 0);
    if (isRunning) return;
    isRunning = true;
    try {
      yield call(requestOdds);
    } finally {
      isRunning = false;
    }
  };
};

const getEventId = ({ event, probabilities, statistics }: EventsUpdateMessage) =>
  event?.id ?? probabilities?.eventId ?? statistics?.eventId;

const hasTournament = (event: EventsUpdateMessage['event']): event is Event =>
  event?.tournament !== undefined;

/** The open home page requests its list of events again at least this often. */
const NEXT_LIST_UPDATE_MS = 30_000;

/** Returns a function that recognises the actions that store this event. */
const storesEvent = (eventId: number) => (action: Action) => {
  if (actions.eventUpdated.match(action)) return action.payload.resData.id === eventId;
  const isList = actions.fetchEventsSuccess.match(action) || actions.eventsLoaded.match(action);
  return isList && action.payload.resData.items.some(({ id }) => id === eventId);
};

/**
 * Creates the function that handles live updates of important ("top") events. If the updated event isn't stored yet,
 * the function waits until the app has loaded it, but at most 30 seconds.
 */
export const createTopEventUpdater = () => {
  const handleStatus = createOddsRenewal();
  /**
   * The earliest time at which the app may request an event that isn't stored, by event id. This time is random,
   * because all phones get the same live updates and would otherwise send their requests at the same moment.
   */
  const dueAt = new Map<number, number>();

  function* requestIfDue(eventId: number) {
    const now = Date.now();
    const due = dueAt.get(eventId) ?? now + Math.random() * NEXT_LIST_UPDATE_MS;
    dueAt.set(eventId, now < due ? due : now + NEXT_LIST_UPDATE_MS);
    if (now >= due) yield fork(fetchEventInitiallySaga, eventId);
  }

  return function* setUpdatesTopEventsSSESaga(message: EventsUpdateMessage) {
    const eventId = getEventId(message);
    if (eventId === undefined) return;
    const sequence = nextSequence();
    const isKnown = !!(yield* select(selectEventById, eventId));
    if (!isKnown) {
      yield fork(requestIfDue, eventId);
      yield race([take(storesEvent(eventId)), delay(NEXT_LIST_UPDATE_MS)]);
    }
    const event = yield* select(selectEventById, eventId);
    // Notify the lists of events, because they may have to add or remove this event. A list can't show an event without
    // its tournament.
    if (hasTournament(message.event))
      yield put(actions.eventChangedBySse({ event: { ...event, ...message.event } }));
    // Ignore a live update that arrived before the event was requested, because the response already contains its
    // changes.
    const requested = yield* select(selectListResponseSequence, eventId);
    if (!event || (!isKnown && sequence < requested)) return;
    yield put(actions.setUpdatesTopEventsSSE(message));
    // If `outcomesCount` is a number, only this number has changed. If it is null, the server has changed other fields
    // of the event, such as its status.
    const { outcomesCount, status } = message.event ?? {};
    if (outcomesCount === null && status) yield call(handleStatus, eventId, status);
  };
};
