import type { RootState } from '@/core/store';
import { initialState } from './slice';

export const selectPlayers = (state: RootState) => (state.playersProvider ?? initialState).players.entries;

export const selectUnknownPlayerIds = (state: RootState, ids: readonly number[]) => {
  const players = selectPlayers(state);
  return ids.filter((id) => !players[id]);
};
