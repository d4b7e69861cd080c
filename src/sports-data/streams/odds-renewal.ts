import { delayUntilVisible } from '@/core/store/app-return';
import { call, delay, join, race, select, spawn } from '@/core/store/effects';
import { EventStatus } from '@/core/wire';
import { selectListOddsState } from '../events/selectors';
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
export const createOddsRenewal = () => {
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
