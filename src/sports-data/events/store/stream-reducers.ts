import type { PayloadAction } from '@reduxjs/toolkit';
import type { ErrorPayload } from '@/api/errors';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import type { EventProbabilities } from '@/api/models/odds';
import { EEventMessageSSEType, type StreamStatus } from '@/api/streams';
import {
  getEventMarketsProbabilities,
  getEventMarketsProbabilitiesDeprecated,
} from '../utils/market-updates';
import { acceptMessage, nextSequence, type OddsRecord, updateSuspension } from './odds-record';
import type { EventsState, StreamChannel } from './state';
import { changeAllOdds, changeListOdds, getLastNews, getStoredEvent, storeEvent } from './store-event';

interface OfEvent {
  eventId: number;
}

export interface ReloadInfo {
  /** Tells the server which of its requests to reload has been followed. */
  reloadInfo?: EventsUpdateMessage['reload_info'];
}

interface StatusChange {
  type: EEventMessageSSEType;
  error?: ErrorPayload | null;
}

const { OPEN, MESSAGE } = EEventMessageSSEType;
/** The states in which a stream tells whatever changes. */
export const FLOWING: readonly EEventMessageSSEType[] = [OPEN, MESSAGE];

const setTopStatus = ({ sse: { topEvent } }: EventsState, status: StreamStatus) => {
  if (FLOWING.includes(topEvent.status.type) && !FLOWING.includes(status.type))
    topEvent.currentAt = Date.now();
  topEvent.status = status;
};

/** Only a whole event comes with null. */
const isWhole = (event: EventsUpdateMessage['event']) => event?.outcomesCount === null;

/** Takes over what a message says about the event itself. Its odds and score have messages of their own. */
const applyEventMessage = (stored: Event, event: EventsUpdateMessage['event']): Event => {
  const outcomesCount = event?.outcomesCount;
  if (typeof outcomesCount === 'number' && outcomesCount >= 0) return { ...stored, outcomesCount };
  if (!isWhole(event)) return stored;
  const { probabilities, statistics } = stored;
  return { ...stored, ...event, probabilities, outcomesCount: stored.outcomesCount, statistics };
};

const startsWorkflow =
  <Payload>() =>
  (_state: EventsState, _action: PayloadAction<Payload>) => {};

export const streamReducers = {
  // The stream of top events.
  subscribeTopEventsSSE: startsWorkflow<ReloadInfo>(),
  resubscribeTopEventsSSE: startsWorkflow<ReloadInfo>(),
  /** Whoever wants the stream open sets "pending" before subscribing: a closed one stays closed. */
  setTopEventsSSEStatus: (
    state: EventsState,
    { payload: { currentAt, ...status } }: PayloadAction<StatusChange & { currentAt?: number }>,
  ) => {
    setTopStatus(state, { error: null, ...status });
    // A device that slept knows only afterwards for how long the stream has been silent.
    if (currentAt) state.sse.topEvent.currentAt = currentAt;
  },
  unsubscribeTopEventsSSE: (
    state: EventsState,
    { payload = EEventMessageSSEType.CLOSED }: PayloadAction<EEventMessageSSEType | undefined>,
  ) => setTopStatus(state, { ...state.sse.topEvent.status, type: payload }),
  setTopEventsChannelSSE: ({ sse }: EventsState, { payload }: PayloadAction<StreamChannel | null>) => {
    sse.topEvent.channel = payload;
  },
  setCursorTopEvents: ({ sse }: EventsState, { payload }: PayloadAction<{ cursor?: string | null }>) => {
    if (payload.cursor) Object.assign(sse.topEvent, { cursor: payload.cursor, cursorAt: Date.now() });
  },
  setUpdatesTopEventsSSE: (state: EventsState, { payload }: PayloadAction<EventsUpdateMessage>) => {
    const { statistics, probabilities, event } = payload;
    const id = statistics?.eventId ?? probabilities?.eventId ?? event?.id;
    const stored = id === undefined ? undefined : getStoredEvent(state, id);
    if (!stored) return;
    const news = getLastNews(state, stored.id);
    const { lastNews } = state.events;
    if (statistics) {
      storeEvent(state, { ...stored, statistics: statistics.statistics });
      lastNews[stored.id] = { ...news, statistics: nextSequence() };
    } else if (probabilities) {
      changeListOdds(state, stored, (odds) =>
        acceptMessage(odds, probabilities, getEventMarketsProbabilities),
      );
    } else {
      storeEvent(state, applyEventMessage(stored, event));
      if (!isWhole(event)) return;
      const sequence = nextSequence();
      const suspension = updateSuspension(news.suspension, event?.status, sequence);
      lastNews[stored.id] = { ...news, event: sequence, suspension };
    }
  },
  /** For the lists in which the event stands or should stand now. */
  eventChangedBySse: startsWorkflow<{ event: Event }>(),

  // The streams of single events' odds.
  subscribeEventProbabilitiesSSE: startsWorkflow<OfEvent & ReloadInfo>(),
  unsubscribeEventProbabilitiesSSE: startsWorkflow<OfEvent>(),
  resubscribeEventProbabilitiesSSE: () => {},
  reloadEventProbabilitiesSSE: startsWorkflow<OfEvent & ReloadInfo>(),
  setEventProbabilitiesChannelSSE: (
    { sse }: EventsState,
    { payload: { eventId, channel } }: PayloadAction<OfEvent & { channel?: StreamChannel | null }>,
  ) => {
    const { channels } = sse.eventsProbabilities;
    if (channel) channels[eventId] = channel;
    else delete channels[eventId];
  },
  setStatusEventProbabilitiesSSE: (
    { sse }: EventsState,
    { payload: { eventId, type, error = null } }: PayloadAction<OfEvent & StatusChange>,
  ) => {
    sse.eventsProbabilities.statuses[eventId] = { type, error };
  },
  setCursorEventProbabilitiesSSE: (
    { sse }: EventsState,
    { payload }: PayloadAction<{ reqData: OfEvent; resData: { cursor?: string | null } }>,
  ) => {
    const { cursor } = payload.resData;
    if (cursor) sse.eventsProbabilities.cursors[payload.reqData.eventId] = cursor;
  },
  /** Applies a message of the event's own stream, where `NEW_OUTCOMES_STRUCT_ENABLED` is off. */
  setEventProbabilitiesUpdatesSSE: (
    state: EventsState,
    {
      payload,
    }: PayloadAction<
      OfEvent & { probabilities: EventProbabilities; sseProbabilitiesUpdateOptimizationEnabled: boolean }
    >,
  ) => {
    const { eventId, probabilities } = payload;
    const merge = payload.sseProbabilitiesUpdateOptimizationEnabled
      ? getEventMarketsProbabilities
      : getEventMarketsProbabilitiesDeprecated;
    const accept = (record: OddsRecord) => acceptMessage(record, probabilities, merge);
    const stored = getStoredEvent(state, eventId);
    if (stored) changeListOdds(state, stored, accept);
    changeAllOdds(state, eventId, accept);
  },
};
