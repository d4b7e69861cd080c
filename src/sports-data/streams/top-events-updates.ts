import type { Task } from 'redux-saga';
import { fork, join, put, select } from 'redux-saga/effects';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import { selectEventById } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchEventInitiallySaga } from '../events/workflows/fetch-event';

const getEventId = ({ event, probabilities, statistics }: EventsUpdateMessage) =>
  event?.id ?? probabilities?.eventId ?? statistics?.eventId;

const isWhole = (event: EventsUpdateMessage['event']): event is Event => event?.tournament !== undefined;

/**
 * Applies a message. An event that isn't stored is fetched instead, once however many messages tell of it; those that
 * come before the answer are applied after it.
 */
export const createTopEventUpdater = () => {
  const awaited = new Map<number, Task>();

  return function* setUpdatesTopEventsSSESaga(message: EventsUpdateMessage) {
    const eventId = getEventId(message);
    if (eventId === undefined) return;
    const fetching = awaited.get(eventId);
    if (fetching) yield join(fetching);
    const stored: Event | undefined = yield select(selectEventById, eventId);
    if (!stored && !fetching) {
      const task: Task = yield fork(fetchEventInitiallySaga, eventId);
      awaited.set(eventId, task);
      yield join(task);
      awaited.delete(eventId);
    }
    if (isWhole(message.event)) {
      // What can't be read of it is as it was.
      const known: Event | undefined = yield select(selectEventById, eventId);
      yield put(actions.eventChangedBySse({ event: { ...known, ...message.event } }));
    }
    if (stored) yield put(actions.setUpdatesTopEventsSSE(message));
  };
};
