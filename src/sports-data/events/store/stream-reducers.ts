import { original, type PayloadAction } from '@reduxjs/toolkit';
import type { ErrorPayload } from '@/api/errors';
import type { Event, EventsUpdateMessage } from '@/api/models/events';
import type { EventProbabilities } from '@/api/models/odds';
import { EEventMessageSSEType, type StreamStatus } from '@/api/streams';
import { EventStatus } from '@/core/wire';
import { endedEventStatus } from '../../vocabulary/event-status';
import {
  getEventMarketsProbabilities,
  getEventMarketsProbabilitiesDeprecated,
} from '../utils/market-updates';
import { createAge, nextMoment } from './odds-age';
import type { EventsState, StreamChannel } from './state';
import { getStoredEvent, storeEvent } from './store-event';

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

const mergeMarkets = (
  event: Event,
  probabilities: EventProbabilities,
  merge = getEventMarketsProbabilities,
): Event => ({
  ...event,
  probabilities: {
    ...probabilities,
    markets: merge({ newProbabilities: probabilities, prevProbabilities: event.probabilities }),
  },
});

/** In milliseconds. An event that wasn't asked for since has no open page. */
const LONGEST_FOLLOWED = 12_000;

/** Only a whole event comes with null. */
const isWhole = (event: EventsUpdateMessage['event']) => event?.outcomesCount === null;

/** A message tells one thing about an event. */
const applyMessage = (stored: Event, { statistics, probabilities, event }: EventsUpdateMessage): Event => {
  if (statistics) return { ...stored, statistics: statistics.statistics };
  if (probabilities) return probabilities.markets.length > 0 ? mergeMarkets(stored, probabilities) : stored;
  const outcomesCount = event?.outcomesCount;
  if (typeof outcomesCount === 'number' && outcomesCount >= 0) return { ...stored, outcomesCount };
  if (!isWhole(event)) return stored;
  // Its odds and statistics have messages of their own.
  const kept = {
    probabilities: stored.probabilities,
    outcomesCount: stored.outcomesCount,
    statistics: stored.statistics,
  };
  return { ...stored, ...event, ...kept };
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
    const moment = nextMoment();
    // Other news make the stored odds no newer.
    storeEvent(state, applyMessage(stored, payload), probabilities ? moment : 0);
    const { newsMoments, resumed } = state.events;
    for (const { marketId } of probabilities?.markets ?? []) resumed[stored.id]?.toldMarkets.push(marketId);
    if (statistics) newsMoments[stored.id] = { ...newsMoments[stored.id], statistics: moment };
    else if (!probabilities && isWhole(event)) {
      const isSuspended = event?.status === EventStatus.Suspended;
      const { askedAt = 0 } = state.events.fetchItem[stored.id] ?? {};
      const isFollowed = Date.now() - askedAt < LONGEST_FOLLOWED;
      newsMoments[stored.id] = {
        ...newsMoments[stored.id],
        event: moment,
        ...(isSuspended && isFollowed && { suspended: moment }),
      };
      const isOver = !!event?.status && endedEventStatus.includes(event.status);
      if (stored.status === EventStatus.Suspended && !isSuspended && !isOver)
        resumed[stored.id] = { moment, toldMarkets: [] };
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
  /** Only the computations before the current one read an event's odds from here. */
  setEventProbabilitiesUpdatesSSE: (
    state: EventsState,
    {
      payload,
    }: PayloadAction<
      OfEvent & { probabilities: EventProbabilities; sseProbabilitiesUpdateOptimizationEnabled: boolean }
    >,
  ) => {
    const { eventId } = payload;
    const stored = getStoredEvent(state, eventId);
    const merge = payload.sseProbabilitiesUpdateOptimizationEnabled
      ? getEventMarketsProbabilities
      : getEventMarketsProbabilitiesDeprecated;
    if (!stored) return;
    // Lists store an event without most of its odds.
    const probabilities = original(state.events.latestOdds)?.[eventId]?.probabilities ?? stored.probabilities;
    const changed = mergeMarkets({ ...stored, probabilities }, payload.probabilities, merge);
    const moment = nextMoment();
    storeEvent(state, changed, moment);
    if (changed.probabilities)
      state.events.latestOdds[eventId] = { ...createAge(moment), probabilities: changed.probabilities };
  },
};
