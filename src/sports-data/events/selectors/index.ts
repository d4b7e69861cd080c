import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import type { Event } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { getValues, type RootState } from '@/core/store';
import { EventStatus } from '@/core/wire';
import { endedEventStatus } from '../../vocabulary/event-status';
import { getOddsState, type OddsState } from '../store/odds-record';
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

/** The event with the odds of all its markets. Its own record may have only the main ones. */
export const selectEventWithAllOdds = (state: RootState, id: number): Event | undefined => {
  const event = selectEventById(state, id);
  const record = selectSlice(state).events.allOdds[id];
  return event && record && { ...event, probabilities: record.odds };
};

const selectSuspension = (state: RootState, id: number) => selectSlice(state).events.lastNews[id]?.suspension;

/** Whether the odds that lists show of the event can be bet on. */
export const selectListOddsState = (state: RootState, id: number): OddsState => {
  const event = selectEventById(state, id);
  if (!event) return 'empty';
  const { listOdds } = selectSlice(state).events.lastNews[id] ?? {};
  return getOddsState(event.status, { ...listOdds, odds: event.probabilities }, selectSuspension(state, id));
};

/** The events that go on after a suspension, while lists still have the odds from before it. */
export const selectIdsAwaitingOdds = (state: RootState) =>
  Object.values(getEvents(state)).flatMap(({ id, status }) =>
    status !== EventStatus.Suspended && selectListOddsState(state, id) === 'suspended' ? id : [],
  );

/** A page that was closed for longer than this has outdated odds anyway, and `OddsPage` dims them. */
const LONGEST_UNFOLLOWED_MS = 12_000;

/** Whether the odds on the event's page can be bet on. */
export const selectPageOddsState = (state: RootState, id: number): OddsState => {
  const event = selectEventById(state, id);
  if (!event) return 'empty';
  const record = selectSlice(state).events.allOdds[id] ?? {};
  const suspension = selectSuspension(state, id);
  const wasFollowed =
    suspension && suspension.arrivedAt - (record.response?.arrivedAt ?? 0) < LONGEST_UNFOLLOWED_MS;
  // The event's own stream sends all that changed during the suspension.
  const isCovered = wasFollowed && !globalConfig.FEATURE_FLAGS.EVENT_SSE_PROBS;
  return getOddsState(event.status, record, isCovered ? suspension : undefined);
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
