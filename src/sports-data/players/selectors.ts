import type { RootState } from '@/core/store';
import { initialState } from './slice';

const selectSlice = (state: RootState) => (state.playersProvider ?? initialState).players;

export const selectPlayers = (state: RootState) => selectSlice(state).shownEntries;

export const selectMissingPlayersCount = (state: RootState, eventId: number) =>
  selectSlice(state).missingByEvent[eventId] ?? 0;

/** Those whose names in the current language haven't come yet. */
export const selectUnknownPlayerIds = (state: RootState, ids: readonly number[]) => {
  const { entries } = selectSlice(state);
  return ids.filter((id) => !entries[id]);
};
