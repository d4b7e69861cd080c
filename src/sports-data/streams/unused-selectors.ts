import { selectApiBasePath } from '@/core/config';
import type { RootState } from '@/core/store';
import { createSSEConfiguration } from './addresses';
import { selectStreams } from './selectors';

const selectTopEventChannelStatusError = (state: RootState) => selectStreams(state).topEvent.status.error;
const selectEventProbabilitiesStatusesSSE = (state: RootState) =>
  selectStreams(state).eventsProbabilities.statuses;
const selectEventProbabilitiesCursorsSSE = (state: RootState) =>
  selectStreams(state).eventsProbabilities.cursors;

/**
 * Returns the address of the stream that sends changes, such as new odds, of events that the server has marked as
 * important ("top"). If the flag `ENTITY_TAGS_ENABLED` is on, call `createSSEConfiguration` instead, because the stream
 * then has another address.
 */
const selectTopEventsSSEConfiguration = (
  state: RootState,
  position: Omit<Parameters<typeof createSSEConfiguration>[1], 'topTagId'>,
) => createSSEConfiguration(selectApiBasePath(state), position, false);

/**
 * @kept Not used by this app, but by other apps that share this code and show whether the streams with new odds are
 * connected.
 */
export {
  selectEventProbabilitiesCursorsSSE,
  selectEventProbabilitiesStatusesSSE,
  selectTopEventChannelStatusError,
  selectTopEventsSSEConfiguration,
};
