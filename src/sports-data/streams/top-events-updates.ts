import type { Task } from 'redux-saga';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import { delayUntilVisible } from '@/core/store/came-back';
import { call, fork, join, put, select } from '@/core/store/effects';
import { EventStatus } from '@/core/wire';
import { selectEventById, selectIdsAwaitingOdds } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchEventInitiallySaga } from '../events/workflows/fetch-event';
import { fetchEventsBeside } from '../events/workflows/linked-events';

const getEventId = ({ event, probabilities, statistics }: EventsUpdateMessage) =>
  event?.id ?? probabilities?.eventId ?? statistics?.eventId;

const isWhole = (event: EventsUpdateMessage['event']): event is Event => event?.tournament !== undefined;

/** In milliseconds. As soon the next poll of the list brings an event that has joined it. */
const UNTIL_NEXT_LIST = 30_000;

/** Spreads the requests of all phones, which get the same message at once. */
const LONGEST_WAIT_FOR_ODDS_MS = 2000;
const ATTEMPTS = 5;

/**
 * Requests the odds that changed during a suspension. Lists show the event as suspended until they are here. If all
 * attempts fail, the next poll of a list brings them.
 */
function* renewOddsAfterPause(eventId: number) {
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    yield call(delayUntilVisible, Math.random() * LONGEST_WAIT_FOR_ODDS_MS * (attempt + 1));
    const ids = yield* select(selectIdsAwaitingOdds);
    if (!ids.includes(eventId)) return;
    // One request for all events, because after a problem with the server's odds they all go on at once.
    yield call(fetchEventsBeside, ids);
  }
}

/**
 * Applies a message. An event that isn't stored is fetched instead, once however many messages tell of it; those that
 * come before the answer are applied after it. All phones hear of a new top event at one moment: each asks for it at
 * another, and most needn't any more. One that didn't come isn't asked for at each message.
 */
export const createTopEventUpdater = () => {
  const awaited = new Map<number, Task>();
  /** When each event may be asked for. */
  const dueAt = new Map<number, number>();

  return function* setUpdatesTopEventsSSESaga(message: EventsUpdateMessage) {
    const eventId = getEventId(message);
    if (eventId === undefined) return;
    const fetching = awaited.get(eventId);
    if (fetching) yield join(fetching);
    const stored = yield* select(selectEventById, eventId);
    if (!stored && !fetching) {
      const now = Date.now();
      const due = dueAt.get(eventId) ?? now + Math.random() * UNTIL_NEXT_LIST;
      dueAt.set(eventId, now < due ? due : now + UNTIL_NEXT_LIST);
      if (now >= due) {
        const task = yield* fork(fetchEventInitiallySaga, eventId);
        awaited.set(eventId, task);
        yield join(task);
        awaited.delete(eventId);
      }
    }
    if (isWhole(message.event)) {
      // What can't be read of it is as it was.
      const known = yield* select(selectEventById, eventId);
      yield put(actions.eventChangedBySse({ event: { ...known, ...message.event } }));
    }
    if (stored) yield put(actions.setUpdatesTopEventsSSE(message));
    if (stored?.status === EventStatus.Suspended && message.event) yield call(renewOddsAfterPause, eventId);
  };
};
