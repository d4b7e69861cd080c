import type { Action } from '@reduxjs/toolkit';
import { type EventsUpdateMessage, eventsUpdateMessage } from '@/api/models/events';
import { EEventMessageSSEType, readStream } from '@/api/streams';
import { cameBack, delayInSight } from '@/core/store/came-back';
import { all, call, put, race, select, spawn, take } from '@/core/store/effects';
import type { EventSourceEvent } from '@/platform/event-source';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchEventSaga } from '../events/workflows/fetch-event';
import { selectEventProbabilitiesSSEConfiguration } from './addresses';
import { setUpdatesEventProbabilitiesSaga } from './event-odds-updates';
import { openStream } from './open-stream';
import { createReconnects } from './reconnects';
import {
  selectEventProbabilitiesChannelSSEById,
  selectEventProbabilitiesChannelsSSE,
  selectEventProbabilitiesCursorSSEById,
  selectEventProbabilitiesStatusSSEById,
} from './selectors';

const { CLOSED, CONNECTED, ERROR, PENDING } = EEventMessageSSEType;

type Subscribe = ReturnType<typeof actions.subscribeEventProbabilitiesSSE>;

function* closeStream(eventId: number) {
  const channel = yield* select(selectEventProbabilitiesChannelSSEById, eventId);
  channel?.close();
}

/** Loads all odds, and from where their updates go on. They would undo what the last stream told meanwhile. */
function* loadEvent(eventId: number) {
  yield call(closeStream, eventId);
  yield put(actions.setStatusEventProbabilitiesSSE({ eventId, type: PENDING }));
  const sideEffects = { onSuccess: actions.setCursorEventProbabilitiesSSE };
  yield call(fetchEventSaga, { payload: { reqData: { eventId, withCursor: true }, sideEffects } });
}

function* openEventStream({ eventId, reloadInfo }: Subscribe['payload']) {
  const state = yield* select();
  const address = selectEventProbabilitiesSSEConfiguration(state, {
    eventId,
    cursor: selectEventProbabilitiesCursorSSEById(state, eventId),
    reloadIdsToSkip: reloadInfo?.id ? [reloadInfo.id] : [],
  });
  const channel = openStream(address);
  yield put(actions.setEventProbabilitiesChannelSSE({ eventId, channel }));
  yield put(actions.setStatusEventProbabilitiesSSE({ eventId, type: CONNECTED }));
  return channel;
}

const { subscribeEventProbabilitiesSSE, unsubscribeEventProbabilitiesSSE } = actions;

/** The page has been left, or asks anew. */
const takeNextWish = (eventId: number) =>
  take((action: Action) =>
    [subscribeEventProbabilitiesSSE, unsubscribeEventProbabilitiesSSE].some(
      (wish) => wish.match(action) && action.payload.eventId === eventId,
    ),
  );

function* handleErrorsEventProbabilitiesSSESaga(eventId: number, wait: number) {
  yield put(unsubscribeEventProbabilitiesSSE({ eventId }));
  const { overtaken } = yield* race({
    isDue: call(delayInSight, wait),
    isBack: take(cameBack),
    overtaken: takeNextWish(eventId),
  });
  if (!overtaken) yield put(subscribeEventProbabilitiesSSE({ eventId }));
}

/** Makes the workflow that keeps one event's odds current while its page is open. */
export const subscribeEventProbabilitiesSSESaga = () => {
  const reconnects = createReconnects();

  return function* ({ payload }: Subscribe) {
    const { eventId } = payload;
    const { overtaken } = yield* race({
      isLoaded: call(loadEvent, eventId),
      overtaken: takeNextWish(eventId),
    });
    if (overtaken) return;
    const loaded = yield* select(selectEventProbabilitiesStatusSSEById, eventId);
    if (loaded?.type === ERROR) {
      yield call(handleErrorsEventProbabilitiesSSESaga, eventId, reconnects.takeWait());
      return;
    }
    const channel = yield* call(openEventStream, payload);

    yield call(
      readStream<EventsUpdateMessage>,
      channel,
      eventsUpdateMessage,
      function* (
        type: EventSourceEvent['type'],
        { cursor, reload_info, probabilities }: EventsUpdateMessage = {},
      ) {
        const status = yield* select(selectEventProbabilitiesStatusSSEById, eventId);
        if (type !== 'close' && type !== status?.type)
          yield put(actions.setStatusEventProbabilitiesSSE({ eventId, type }));
        if (cursor)
          yield put(actions.setCursorEventProbabilitiesSSE({ reqData: { eventId }, resData: { cursor } }));

        if (reload_info?.id) {
          yield put(actions.reloadEventProbabilitiesSSE({ eventId, reloadInfo: reload_info }));
        } else if (type === 'error') {
          // Runs by itself, as closing the stream ends all that it waits for.
          yield spawn(handleErrorsEventProbabilitiesSSESaga, eventId, reconnects.takeWait());
        } else if (probabilities) {
          reconnects.restore();
          yield call(setUpdatesEventProbabilitiesSaga, eventId, probabilities);
        }
      },
    );
  };
};

export function* unsubscribeEventProbabilitiesSSESaga({
  payload: { eventId },
}: ReturnType<typeof actions.unsubscribeEventProbabilitiesSSE>) {
  yield call(closeStream, eventId);
  yield put(actions.setStatusEventProbabilitiesSSE({ eventId, type: CLOSED }));
  yield put(actions.setEventProbabilitiesChannelSSE({ eventId }));
}

export function* resubscribeEventProbabilitiesSSESaga() {
  const channels = yield* select(selectEventProbabilitiesChannelsSSE);
  const eventIds = Object.keys(channels).map(Number);
  yield all(eventIds.map((eventId) => put(subscribeEventProbabilitiesSSE({ eventId }))));
}
