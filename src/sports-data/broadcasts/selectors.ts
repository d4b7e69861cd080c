import type { RootState } from '@/core/store';
import { initialState } from './slice';

const selectSlice = (state: RootState) => state.broadcastProvider ?? initialState;

export const selectBroadcastsAvailabilityMapping = (state: RootState) =>
  selectSlice(state).broadcastsAvailabilityMapping;

export const selectBroadcastAvailabilityByEventId = (state: RootState, id: number) =>
  selectBroadcastsAvailabilityMapping(state)[id]?.available ?? false;

export const selectBroadcastByEventId = (state: RootState, id: number) => selectSlice(state).broadcasts[id];

/** True if the last response for the event was an error, also while the next request is running. */
export const selectHasBroadcastFailed = (state: RootState, id: number) => {
  const { fetchItem, fetchedEventId } = selectSlice(state);
  return fetchedEventId === id && !!fetchItem.error;
};
