import { selectApiBasePath } from '@/core/config';
import type { RootState } from '@/core/store';
import { createSSEConfiguration } from './addresses';
import { selectStreams } from './selectors';

const selectTopEventChannelStatusError = (state: RootState) => selectStreams(state).topEvent.status.error;
const selectEventProbabilitiesStatusesSSE = (state: RootState) =>
  selectStreams(state).eventsProbabilities.statuses;
const selectEventProbabilitiesCursorsSSE = (state: RootState) =>
  selectStreams(state).eventsProbabilities.cursors;

/** Returns the address of the stream for top events, for servers that don't mark top events with a tag. */
const selectTopEventsSSEConfiguration = (
  state: RootState,
  position: Omit<Parameters<typeof createSSEConfiguration>[1], 'topTagId'>,
) => createSSEConfiguration(selectApiBasePath(state), position, false);

/** @kept Not used by this app, but by other apps that share this code and show the state of the streams. */
export {
  selectEventProbabilitiesCursorsSSE,
  selectEventProbabilitiesStatusesSSE,
  selectTopEventChannelStatusError,
  selectTopEventsSSEConfiguration,
};
