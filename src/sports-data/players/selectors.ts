import type { RootState } from '@/core/store';
import { initialState } from './slice';

const selectSlice = (state: RootState) => (state.playersProvider ?? initialState).players;

export const selectPlayers = (state: RootState) => selectSlice(state).shownEntries;

export const selectMissingPlayersCount = (state: RootState, eventId: number) =>
  selectSlice(state).missingByEvent[eventId] ?? 0;

/** For which a player without a name isn't asked for again. */
const NAMELESS = 60_000;

/** Those whose names in the current language haven't come yet, but may do so now. */
export const selectUnknownPlayerIds = (state: RootState, ids: readonly number[]) => {
  const { entries, nameless } = selectSlice(state);
  const isNameless = (id: number) => Date.now() - (nameless[id] ?? 0) < NAMELESS;
  return ids.filter((id) => !entries[id] && !isNameless(id));
};
