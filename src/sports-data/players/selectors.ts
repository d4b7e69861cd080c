import type { RootState } from '@/core/store';
import { initialState } from './slice';

const selectSlice = (state: RootState) => (state.playersProvider ?? initialState).players;

export const selectPlayers = (state: RootState) => selectSlice(state).shownEntries;

export const selectMissingPlayersCount = (state: RootState, eventId: number) =>
  selectSlice(state).missingByEvent[eventId] ?? 0;

/** If the server has no name for a player, the app requests the name again after this time. */
const NAMELESS_RETRY_MS = 60_000;

/**
 * Returns the ids of the players whose names the app must request now. If the server had no name for a player, the app
 * asks again only after one minute.
 */
export const selectUnknownPlayerIds = (state: RootState, ids: readonly number[]) => {
  const { entries, nameless } = selectSlice(state);
  const isNameless = (id: number) => Date.now() - (nameless[id] ?? 0) < NAMELESS_RETRY_MS;
  return ids.filter((id) => !entries[id] && !isNameless(id));
};
