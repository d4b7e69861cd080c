import type { PayloadAction } from '@reduxjs/toolkit';
import type { ErrorPayload } from '@/api/errors';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import type { EventProbabilities } from '@/api/models/odds';
import { EEventMessageSSEType, type StreamStatus } from '@/api/streams';
import { EventStatus } from '@/core/wire';
import {
  getEventMarketsProbabilities,
  getEventMarketsProbabilitiesDeprecated,
} from '../utils/market-updates';
import { acceptMessage, nextSequence, type OddsRecord, updateSuspension } from './odds-record';
import { type EventsState, OPEN_STREAM_STATES, type StreamChannel } from './state';
import { changeAllOdds, changeListOdds, getLastUpdates, getStoredEvent, storeEvent } from './store-event';

interface OfEvent {
  eventId: number;
}

export interface ReloadInfo {
  /**
   * Set if the server has asked the app to request the events or their odds again. The app then sends the id in this
   * field back, so that the server doesn't ask again.
   */
  reloadInfo?: EventsUpdateMessage['reload_info'];
}

interface StatusChange {
  type: EEventMessageSSEType;
  error?: ErrorPayload | null;
}

const setTopStatus = ({ sse: { topEvent } }: EventsState, status: StreamStatus) => {
  if (OPEN_STREAM_STATES.includes(topEvent.status.type) && !OPEN_STREAM_STATES.includes(status.type))
    topEvent.currentAt = Date.now();
  topEvent.status = status;
};

/**
 * An update contains either the event's new number of outcomes, or other data, such as its status. In the second case,
 * `outcomesCount` is null.
 */
const describesEvent = (event: EventsUpdateMessage['event']) => event?.outcomesCount === null;

/**
 * Applies a live update from the server to an event. Its odds and score stay the same, because the server sends them in
 * other updates.
 */
const applyEventMessage = (stored: Event, event: EventsUpdateMessage['event']): Event => {
  const outcomesCount = event?.outcomesCount;
  if (typeof outcomesCount === 'number' && outcomesCount >= 0) return { ...stored, outcomesCount };
  if (!describesEvent(event)) return stored;
  const { probabilities, statistics } = stored;
  return { ...stored, ...event, probabilities, outcomesCount: stored.outcomesCount, statistics };
};

const startsWorkflow =
  <Payload>() =>
  (_state: EventsState, _action: PayloadAction<Payload>) => {};

export const streamReducers = {
  // The server sends live updates of important ("top") events. The following actions start and stop these updates.
  subscribeTopEventsSSE: startsWorkflow<ReloadInfo>(),
  resubscribeTopEventsSSE: startsWorkflow<ReloadInfo>(),
  /**
   * Stores the status of the connection on which the server sends changes of the home page's events. Set it to
   * "pending" before dispatching `subscribeTopEventsSSE`, which does nothing while the status is "closed".
   */
  setTopEventsSSEStatus: (
    state: EventsState,
    { payload: { currentAt, ...status } }: PayloadAction<StatusChange & { currentAt?: number }>,
  ) => {
    setTopStatus(state, { error: null, ...status });
    const { topEvent } = state.sse;
    // Both times say when the live updates stopped. Keep the earlier one, because the app may notice a lost connection
    // late, for example after the device was asleep.
    if (currentAt && topEvent.currentAt) topEvent.currentAt = Math.min(currentAt, topEvent.currentAt);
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
    const updates = getLastUpdates(state, stored.id);
    const { lastUpdates } = state.events;
    if (statistics) {
      storeEvent(state, { ...stored, statistics: statistics.statistics });
      lastUpdates[stored.id] = { ...updates, statistics: nextSequence() };
    } else if (probabilities) {
      changeListOdds(state, stored, (odds) =>
        acceptMessage(odds, probabilities, getEventMarketsProbabilities),
      );
    } else {
      storeEvent(state, applyEventMessage(stored, event));
      if (!describesEvent(event)) return;
      const sequence = nextSequence();
      const suspension = updateSuspension(updates.suspension, event?.status, sequence);
      const isSuspended = (event?.status ?? stored.status) === EventStatus.Suspended;
      const suspendedAt = isSuspended ? Date.now() : undefined;
      lastUpdates[stored.id] = { ...updates, event: sequence, suspendedAt, suspension };
    }
  },
  /** Notifies event lists that an event has changed, because they may have to add or remove it. */
  eventChangedBySse: startsWorkflow<{ event: Event }>(),

  // While the page of an event is open, the server sends live updates of its odds. The following actions start and stop
  // these updates.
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
  /**
   * Stores changed odds that the server has sent through the stream for a single event. Only used if the flag
   * `NEW_OUTCOMES_STRUCT_ENABLED` is off.
   */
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
