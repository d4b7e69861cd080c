import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import type { Event } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { endedEventStatus } from '../../vocabulary/event-status';
import { getOddsState, type OddsState } from '../store/odds-record';
import { initialState, OPEN_STREAM_STATES } from '../store/state';
import { getLinkedEventsIds } from '../utils/linked-events';

const selectSlice = (state: RootState) => state.eventsProvider ?? initialState;

/**
 * Returns all events. The result changes whenever any event changes, so screens for one event use `selectEventById`.
 */
export const getEvents = (state: RootState) => selectSlice(state).events.entries;
export const getTournaments = (state: RootState) => selectSlice(state).tournaments.entries;

export const selectEventById = (state: RootState, id: number) => getEvents(state)[id];
export const selectEventStatistics = (state: RootState, id: number) =>
  selectSlice(state).eventsStatistics.entries[id];

/** Returns an event with the odds of all its markets. The event in `selectEventById` may only have the main markets. */
export const selectEventWithAllOdds = (state: RootState, id: number): Event | undefined => {
  const event = selectEventById(state, id);
  const record = selectSlice(state).events.allOdds[id];
  return event && record && { ...event, probabilities: record.odds };
};

const selectSuspension = (state: RootState, id: number) =>
  selectSlice(state).events.lastUpdates[id]?.suspension;

/**
 * Returns the number of the request that has loaded the event's odds for event lists. Later requests have higher
 * numbers.
 */
export const selectListResponseSequence = (state: RootState, id: number) =>
  selectSlice(state).events.lastUpdates[id]?.listOdds?.response?.sequence ?? 0;

/** Returns "open" if users can bet on this event in event lists, otherwise the reason why not, such as "suspended". */
export const selectListOddsState = (state: RootState, id: number): OddsState => {
  const event = selectEventById(state, id);
  if (!event) return 'empty';
  const { listOdds } = selectSlice(state).events.lastUpdates[id] ?? {};
  return getOddsState(event.status, { ...listOdds, odds: event.probabilities }, selectSuspension(state, id));
};

/** Returns "open" if users can bet on this event on its own page, otherwise the reason why not, such as "suspended". */
export const selectPageOddsState = (state: RootState, id: number): OddsState => {
  const event = selectEventById(state, id);
  if (!event) return 'empty';
  const record = selectSlice(state).events.allOdds[id] ?? {};
  // If a match was suspended after the app had loaded its odds, they stay disabled until the app has loaded new ones.
  // With the flag `EVENT_SSE_PROBS`, the app needn't load them, because the server sends all new odds as live updates.
  const mustAwaitResponse = record.response && !globalConfig.FEATURE_FLAGS.EVENT_SSE_PROBS;
  return getOddsState(event.status, record, mustAwaitResponse ? selectSuspension(state, id) : undefined);
};

/** True while the server sends live updates of the top events. The bookmaker chooses these events for the home page. */
export const selectIsTopEventsStreamOpen = (state: RootState) =>
  OPEN_STREAM_STATES.includes(selectSlice(state).sse.topEvent.status.type);

export const selectEventFetchItem = (state: RootState, id: number) =>
  selectSlice(state).events.fetchItem[id] ?? requestInitialState;

export const selectActiveEvents = createSelector([getEvents], (events) =>
  Object.fromEntries(Object.entries(events).filter(([, { status }]) => !endedEventStatus.includes(status))),
);

export const selectLinkedEvents = createSelector([getEvents, selectEventById], (events, event) =>
  event ? getValues(getLinkedEventsIds([event]), events) : EMPTY_ARRAY,
);
