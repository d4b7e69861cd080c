import type { RootState } from '@/core/store';
import { initialState, OPEN_STREAM_STATES } from '../events/store/state';

export const selectStreams = (state: RootState) => (state.eventsProvider ?? initialState).sse;

export const selectTopEventChannelSSE = (state: RootState) => selectStreams(state).topEvent.channel;
export const selectTopEventChannelStatusType = (state: RootState) =>
  selectStreams(state).topEvent.status.type;
export const selectTopEventCursorSSE = (state: RootState) => selectStreams(state).topEvent.cursor;
export const selectTopEventCursorAt = (state: RootState) => selectStreams(state).topEvent.cursorAt ?? 0;

/**
 * Returns the time at which the live updates of important ("top") events last stopped. Returns undefined while the
 * connection for these updates is open.
 */
export const selectTopEventsCurrentAt = (state: RootState) => {
  const { status, currentAt } = selectStreams(state).topEvent;
  return OPEN_STREAM_STATES.includes(status.type) ? undefined : currentAt;
};

export const selectEventProbabilitiesChannelsSSE = (state: RootState) =>
  selectStreams(state).eventsProbabilities.channels;
export const selectEventProbabilitiesChannelSSEById = (state: RootState, eventId: number) =>
  selectEventProbabilitiesChannelsSSE(state)[eventId];
export const selectEventProbabilitiesStatusSSEById = (state: RootState, eventId: number) =>
  selectStreams(state).eventsProbabilities.statuses[eventId];
export const selectEventProbabilitiesCursorSSEById = (state: RootState, eventId: number) =>
  selectStreams(state).eventsProbabilities.cursors[eventId];
