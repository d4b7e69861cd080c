import { delayUntilVisible } from '@/core/store/app-return';
import { call, delay, join, race, select, spawn } from '@/core/store/effects';
import { EventStatus } from '@/core/wire';
import { selectListOddsState } from '../events/selectors';
import { fetchEventsInBackground } from '../events/workflows/linked-events';

/** Requests are spread over this time, because all phones get the same message at once. */
const MAX_REQUEST_DELAY_MS = 2000;
/** Responses may be older than the message that ended the suspension, so several requests may be necessary. */
const MAX_REQUESTS = 8;
const LONGEST_PAUSE_MS = 4000;
/**
 * If a response takes longer than this, the app sends the next request without waiting, because the suspension of more
 * events may have ended since the last request.
 */
const LONGEST_WAIT_MS = 3000;

/**
 * Creates the function that requests the new odds of events after a suspension. Lists show an event as suspended until
 * a response has brought these odds. After problems with the server's odds, many events continue at the same time, so
 * one request contains all of them. If all requests fail, the next update of the list brings the odds.
 */
export const createOddsRenewal = () => {
  /** The number of requests since the end of the suspension, by event id. */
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
      // Without events, `fewest` is infinite.
      if (fewest >= MAX_REQUESTS) return;
      yield call(delayUntilVisible, Math.random() * (fewest === 0 ? MAX_REQUEST_DELAY_MS : LONGEST_PAUSE_MS));
      yield* forgetEventsWithNewOdds();
      const ids = [...requestCounts.keys()];
      for (const id of ids) requestCounts.set(id, (requestCounts.get(id) ?? 0) + 1);
      const request = yield* spawn(fetchEventsInBackground, ids);
      yield race([join(request), delay(LONGEST_WAIT_MS)]);
    }
  }

  /** Call this for each stream message that contains a status, also at the start of a suspension. */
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
