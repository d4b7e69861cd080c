import type { Task } from 'redux-saga';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import type { RootState } from '@/core/store';
import { delayUntilVisible } from '@/core/store/app-return';
import { call, fork, join, put, select } from '@/core/store/effects';
import { EventStatus } from '@/core/wire';
import { selectEventById, selectIdsAwaitingOdds, selectListOddsState } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchEventInitiallySaga } from '../events/workflows/fetch-event';
import { fetchEventsInBackground } from '../events/workflows/linked-events';

const getEventId = ({ event, probabilities, statistics }: EventsUpdateMessage) =>
  event?.id ?? probabilities?.eventId ?? statistics?.eventId;

const isCompleteEvent = (event: EventsUpdateMessage['event']): event is Event =>
  event?.tournament !== undefined;

/** New events usually arrive with the next update of a list, which happens within this time. */
const NEXT_LIST_UPDATE_MS = 30_000;

/** Requests are spread over this time, because all phones get the same message at once. */
const MAX_REQUEST_DELAY_MS = 2000;
const ATTEMPTS = 5;

/**
 * Requests the odds that changed while an event was suspended. Lists show the event as suspended until these odds
 * arrive. If all attempts fail, the next update of the list brings them.
 */
function* renewOddsAfterSuspension(eventId: number) {
  const selectLastMessage = (state: RootState) => state.eventsProvider.events.lastUpdates[eventId]?.event;
  const resumption = yield* select(selectLastMessage);
  // Stop when a newer message about the event arrives, because the event may be suspended again. Don't rely on its stored
  // status, because a response may be older than the message.
  const areOddsAwaited = (state: RootState) =>
    selectListOddsState(state, eventId) === 'suspended' && selectLastMessage(state) === resumption;
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    if (!(yield* select(areOddsAwaited))) return;
    yield call(delayUntilVisible, Math.random() * MAX_REQUEST_DELAY_MS * (attempt + 1));
    if (!(yield* select(areOddsAwaited))) return;
    const ids = [...new Set([eventId, ...(yield* select(selectIdsAwaitingOdds))])];
    // Send one request for all events that wait for odds, because after problems with the server's odds many events
    // continue at the same time.
    yield call(fetchEventsInBackground, ids);
  }
}

/**
 * Creates the function that handles messages about top events. If an event isn't stored yet, the next update of a list
 * usually brings it. The app only requests the event if messages about it still arrive after a random delay, because
 * all phones get these messages at once.
 */
export const createTopEventUpdater = () => {
  const awaited = new Map<number, Task>();
  /** The earliest time for a request, by event id. */
  const dueAt = new Map<number, number>();

  return function* setUpdatesTopEventsSSESaga(message: EventsUpdateMessage) {
    const eventId = getEventId(message);
    if (eventId === undefined) return;
    const fetching = awaited.get(eventId);
    if (fetching) yield join(fetching);
    const stored = yield* select(selectEventById, eventId);
    if (!stored && !fetching) {
      const now = Date.now();
      const due = dueAt.get(eventId) ?? now + Math.random() * NEXT_LIST_UPDATE_MS;
      dueAt.set(eventId, now < due ? due : now + NEXT_LIST_UPDATE_MS);
      if (now >= due) {
        const task = yield* fork(fetchEventInitiallySaga, eventId);
        awaited.set(eventId, task);
        yield join(task);
        awaited.delete(eventId);
      }
    }
    if (isCompleteEvent(message.event)) {
      // Fields that are missing in the message keep their stored values.
      const event = yield* select(selectEventById, eventId);
      yield put(actions.eventChangedBySse({ event: { ...event, ...message.event } }));
    }
    if (stored) yield put(actions.setUpdatesTopEventsSSE(message));
    // Only messages whose `outcomesCount` is null change the status. They may leave out the status if it is the same.
    const status = (yield* select(selectEventById, eventId))?.status;
    const hasResumed = message.event?.outcomesCount === null && status !== EventStatus.Suspended;
    if (stored && hasResumed) yield call(renewOddsAfterSuspension, eventId);
  };
};
