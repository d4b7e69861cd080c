import type { Task } from 'redux-saga';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import { call, fork, join, put, select } from '@/core/store/effects';
import { selectEventById } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchEventInitiallySaga } from '../events/workflows/fetch-event';
import { createOddsRenewal } from './odds-renewal';

const getEventId = ({ event, probabilities, statistics }: EventsUpdateMessage) =>
  event?.id ?? probabilities?.eventId ?? statistics?.eventId;

const isCompleteEvent = (event: EventsUpdateMessage['event']): event is Event =>
  event?.tournament !== undefined;

/** New events usually arrive with the next update of a list, which happens within this time. */
const NEXT_LIST_UPDATE_MS = 30_000;

/**
 * Creates the function that handles messages about top events. If an event isn't stored yet, the next update of a list
 * usually brings it. The app only requests the event if messages about it still arrive after a random delay, because
 * all phones get these messages at once.
 */
export const createTopEventUpdater = () => {
  const handleStatus = createOddsRenewal();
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
    const { outcomesCount, status } = message.event ?? {};
    if (stored && outcomesCount === null && status) yield call(handleStatus, eventId, status);
  };
};
