import type { RootState } from '@/core/store';
import { delayUntilVisible } from '@/core/store/app-return';
import { call, select } from '@/core/store/effects';
import { EventStatus } from '@/core/wire';
import { selectListOddsState } from '../events/selectors';
import { fetchEventsInBackground } from '../events/workflows/linked-events';

/** Requests are spread over this time, because all phones get the same message at once. */
const MAX_REQUEST_DELAY_MS = 2000;
/** Responses may be older than the message that ended the suspension, so several may be necessary. */
const MAX_REQUESTS = 8;

/**
 * Creates the function that requests the new odds of events after a suspension. Lists show an event as suspended until
 * a response has brought these odds. After problems with the server's odds, many events continue at the same time, so
 * one request contains all of them. If all requests fail, the next update of the list brings the odds.
 */
export const createOddsRenewal = () => {
  /** The number of requests since the end of the suspension, by event id. */
  const requestCounts = new Map<number, number>();
  let isRunning = false;

  const getAwaitedIds = (state: RootState) =>
    [...requestCounts]
      .filter(([id, count]) => count < MAX_REQUESTS && selectListOddsState(state, id) === 'suspended')
      .map(([id]) => id);

  function* requestOdds() {
    while (getAwaitedIds(yield* select()).length > 0) {
      yield call(delayUntilVisible, Math.random() * MAX_REQUEST_DELAY_MS);
      const ids = getAwaitedIds(yield* select());
      for (const id of ids) requestCounts.set(id, (requestCounts.get(id) ?? 0) + 1);
      yield call(fetchEventsInBackground, ids);
    }
  }

  /** Call this with the status in a stream message. */
  return function* (eventId: number, status: EventStatus) {
    const oddsState = yield* select(selectListOddsState, eventId);
    if (status === EventStatus.Suspended || oddsState !== 'suspended') requestCounts.delete(eventId);
    else if (!requestCounts.has(eventId)) requestCounts.set(eventId, 0);
    if (isRunning) return;
    isRunning = true;
    try {
      yield call(requestOdds);
    } finally {
      isRunning = false;
    }
  };
};
