import { type EventsUpdateMessage, eventsUpdateMessage } from '@/api/models/events';
import { EEventMessageSSEType, readStream } from '@/api/streams';
import { isFeatureFlagEnabledSaga, selectApiBasePath } from '@/core/config';
import type { RootState } from '@/core/store';
import { cameBack, delayInSight } from '@/core/store/came-back';
import { call, put, race, select, spawn, take } from '@/core/store/effects';
import { checkIsNotEmptyOneObjectValue } from '@/core/utils/values';
import { selectCurrentLangCode } from '@/localization/languages';
import type { EventSourceEvent } from '@/platform/event-source';
import { getWokeAt } from '@/platform/sleep';
import { eventsProviderActions as actions } from '../events/store/slice';
import { fetchTopLineLiveEventsSaga, renewTopEventsSaga } from '../events/workflows/fetch-top-events';
import { selectTopTagId } from '../reference/selectors';
import { createSSEConfiguration } from './addresses';
import { openStream } from './open-stream';
import { createReconnects } from './reconnects';
import {
  selectTopEventChannelSSE,
  selectTopEventChannelStatusType,
  selectTopEventCursorAt,
  selectTopEventCursorSSE,
} from './selectors';
import { createTopEventUpdater } from './top-events-updates';

const { CLOSED, CONNECTED, ERROR, PENDING } = EEventMessageSSEType;

/** After a longer silence, loading the events anew is quicker than being told all that was missed. */
const LONGEST_REPLAY = 60_000;

type ReloadInfo = EventsUpdateMessage['reload_info'];

function* closeStream() {
  const channel = yield* select(selectTopEventChannelSSE);
  channel?.close();
}

const selectIsUnwanted = (state: RootState) => selectTopEventChannelStatusType(state) === CLOSED;

function* openTopEventsStream(reloadInfo: ReloadInfo) {
  const areTagsEnabled = yield* call(isFeatureFlagEnabledSaga, 'ENTITY_TAGS_ENABLED');
  const state = yield* select();
  const position = {
    locale: selectCurrentLangCode(state),
    cursor: selectTopEventCursorSSE(state),
    topTagId: selectTopTagId(state),
    reloadIdsToSkip: reloadInfo?.id ? [reloadInfo.id] : [],
  };
  const channel = openStream(createSSEConfiguration(selectApiBasePath(state), position, areTagsEnabled));
  yield put(actions.setTopEventsChannelSSE(channel));
  yield put(actions.setTopEventsSSEStatus({ type: CONNECTED }));
  return channel;
}

function* handleErrorsTopEventsSSESaga(wait: number) {
  yield put(actions.unsubscribeTopEventsSSE(ERROR));
  const { overtaken } = yield* race({
    isDue: call(delayInSight, wait),
    isBack: take(cameBack),
    overtaken: take([actions.subscribeTopEventsSSE, actions.unsubscribeTopEventsSSE]),
  });
  if (!overtaken) yield put(actions.subscribeTopEventsSSE({}));
}

/** Makes the workflow that keeps the top events current for as long as the home page wants it. */
export const subscribeUpdatesByTopEventsSSESaga = () => {
  const reconnects = createReconnects();
  const setUpdates = createTopEventUpdater();
  let heardAt = 0;
  /** When a stream that was open last failed. */
  let lostAt = Number.NEGATIVE_INFINITY;

  function* handleReloadTopEventsSSESaga(reloadInfo: ReloadInfo) {
    // Nothing moves the odds until the new ones are here.
    yield put(actions.setTopEventsSSEStatus({ type: PENDING }));
    const isLoaded = yield* call(fetchTopLineLiveEventsSaga);
    if (isLoaded) yield put(actions.subscribeTopEventsSSE({ reloadInfo }));
    else yield call(handleErrorsTopEventsSSESaga, reconnects.takeWait());
  }

  return function* ({ payload }: ReturnType<typeof actions.subscribeTopEventsSSE>) {
    let isUnwanted = yield* select(selectIsUnwanted);
    if (isUnwanted) return;
    yield call(closeStream);
    const positionAt = yield* select(selectTopEventCursorAt);
    // The server may refuse to go on from there, and would do so for ever.
    const isPositionDoubtful = positionAt <= lostAt;
    const knownAt = Math.max(heardAt, positionAt);
    // After a sleep the stream would count as open before it has told what was missed.
    const wasAbsent = knownAt > 0 && (Date.now() - knownAt > LONGEST_REPLAY || knownAt < getWokeAt());
    if (isPositionDoubtful || wasAbsent) {
      // Who sees an error would subscribe again, and so begin the loading anew.
      yield put(actions.setTopEventsSSEStatus({ type: PENDING, currentAt: wasAbsent ? knownAt : undefined }));
      const isLoaded = yield* call(renewTopEventsSaga);
      isUnwanted = yield* select(selectIsUnwanted);
      if (isUnwanted) return;
      if (!isLoaded) {
        yield spawn(handleErrorsTopEventsSSESaga, reconnects.takeWait());
        return;
      }
    }
    const channel = yield* call(openTopEventsStream, payload.reloadInfo);
    const openedAt = Date.now();

    // What a message starts runs by itself, as closing the stream ends all that it waits for.
    yield call(
      readStream<EventsUpdateMessage>,
      channel,
      eventsUpdateMessage,
      function* (type: EventSourceEvent['type'], message: EventsUpdateMessage = {}, currentAt?: number) {
        if (type !== 'error') heardAt = Date.now();
        const status = yield* select(selectTopEventChannelStatusType);
        if (type !== 'close' && type !== status)
          yield put(actions.setTopEventsSSEStatus({ type, currentAt }));
        if (type === 'error') {
          if (heardAt >= openedAt) lostAt = Date.now();
          yield spawn(handleErrorsTopEventsSSESaga, reconnects.takeWait());
          return;
        }
        if (message.reload_info?.id) {
          channel.close();
          yield spawn(handleReloadTopEventsSSESaga, message.reload_info);
          return;
        }
        const { cursor, event, probabilities, statistics } = message;
        if (cursor) yield put(actions.setCursorTopEvents({ cursor }));
        if (!checkIsNotEmptyOneObjectValue({ event, probabilities, statistics })) return;
        reconnects.restore();
        yield spawn(setUpdates, message);
      },
    );
  };
};

export function* unsubscribeUpdatesByTopEventsSSESaga() {
  yield call(closeStream);
  yield put(actions.setTopEventsChannelSSE(null));
}

export function* resubscribeTopEventsSSESaga({
  payload,
}: ReturnType<typeof actions.resubscribeTopEventsSSE>) {
  yield put(actions.unsubscribeTopEventsSSE(PENDING));
  yield put(actions.subscribeTopEventsSSE(payload));
}
