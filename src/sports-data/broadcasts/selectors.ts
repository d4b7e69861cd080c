import type { RootState } from '@/core/store';
import { initialState } from './slice';

const selectSlice = (state: RootState) => state.broadcastProvider ?? initialState;

export const selectBroadcastsAvailabilityMapping = (state: RootState) =>
  selectSlice(state).broadcastsAvailabilityMapping;

export const selectBroadcastAvailabilityByEventId = (state: RootState, id: number) =>
  selectBroadcastsAvailabilityMapping(state)[id]?.available ?? false;

export const selectBroadcastByEventId = (state: RootState, id: number) => selectSlice(state).broadcasts[id];

/** True if the address of the event's video couldn't be loaded. Stays true while the app tries again. */
export const selectHasBroadcastFailed = (state: RootState, id: number) => {
  const { fetchItem, fetchedEventId } = selectSlice(state);
  return fetchedEventId === id && !!fetchItem.error;
};
