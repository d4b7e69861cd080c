import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import type { Event } from '@/api/models/events';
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
