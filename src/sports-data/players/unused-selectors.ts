import { createSelector } from '@reduxjs/toolkit';
import { getValues, type RootState, toIdsMap } from '@/core/store';
import { selectPlayers } from './selectors';

/** Returns the players with the given ids, sorted by id. */
const selectPlayersListByIds = createSelector(
  [(_: RootState, ids: readonly number[]) => ids, selectPlayers],
  (ids, players) =>
    getValues(
      [...new Set(ids)].sort((first, second) => first - second),
      players,
    ),
);

const selectPlayersByIds = (state: RootState, ids: readonly number[]) =>
  toIdsMap(selectPlayersListByIds(state, ids));

/** @kept Not used by this app, but by other apps that share this code and show lists of players. */
export { selectPlayersByIds, selectPlayersListByIds };
