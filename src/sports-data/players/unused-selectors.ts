import { createSelector } from '@reduxjs/toolkit';
import { getValues, type RootState, toIdsMap } from '@/core/store';
import { selectPlayers } from './selectors';

/** By id. */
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

/** @kept */
export { selectPlayersByIds, selectPlayersListByIds };
