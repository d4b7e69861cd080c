import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import type { Event } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { endedEventStatus } from '../../vocabulary/event-status';
import { initialState } from '../store/state';
import { FLOWING } from '../store/stream-reducers';
import { getLinkedEventsIds } from '../utils/linked-events';

const selectSlice = (state: RootState) => state.eventsProvider ?? initialState;

/** Changes with any event: a screen that shows one event reads it by its id. */
export const getEvents = (state: RootState) => selectSlice(state).events.entries;
export const getTournaments = (state: RootState) => selectSlice(state).tournaments.entries;

export const selectEventById = (state: RootState, id: number) => getEvents(state)[id];
export const selectEventStatistics = (state: RootState, id: number) =>
  selectSlice(state).eventsStatistics.entries[id];

export const selectLastProbabilitiesVersion = (state: RootState, id: number) =>
  selectSlice(state).events.lastProbabilitiesVersion[id];

/** The event with all that can be bet on, which the stored event itself may lack. */
export const selectEventWithLatestOdds = (state: RootState, id: number): Event | undefined => {
  const event = selectEventById(state, id);
  const probabilities = selectSlice(state).events.latestOdds[id]?.probabilities;
  return event && probabilities && { ...event, probabilities };
};

/**
 * The event's page still has the odds from before the event was suspended: after a goal they are far from the new ones,
 * which come later than the news that it goes on. An event's own stream tells them by itself.
 */
export const selectAwaitsNewOdds = (state: RootState, id: number) => {
  const { latestOdds, newsMoments } = selectSlice(state).events;
  const { knownSince = Number.POSITIVE_INFINITY } = latestOdds[id] ?? {};
  return !globalConfig.FEATURE_FLAGS.EVENT_SSE_PROBS && knownSince <= (newsMoments[id]?.suspended ?? 0);
};

/** The same for lists, whose odds one stream tells, but not what has moved in a pause. */
export const selectHasOddsFromBeforePause = (state: RootState, id: number) =>
  selectSlice(state).events.resumed[id] !== undefined;
export const selectIdsWithOddsFromBeforePause = (state: RootState) =>
  Object.keys(selectSlice(state).events.resumed).map(Number);

/** The stream tells whatever changes in them. */
export const selectAreTopEventsFlowing = (state: RootState) =>
  FLOWING.includes(selectSlice(state).sse.topEvent.status.type);

export const selectEventFetchItem = (state: RootState, id: number) =>
  selectSlice(state).events.fetchItem[id] ?? requestInitialState;

export const selectActiveEvents = createSelector([getEvents], (events) =>
  Object.fromEntries(Object.entries(events).filter(([, { status }]) => !endedEventStatus.includes(status))),
);

export const selectLinkedEvents = createSelector([getEvents, selectEventById], (events, event) =>
  event ? getValues(getLinkedEventsIds([event]), events) : EMPTY_ARRAY,
);
