import { getValues, type RootState, toIdsMap } from '@/core/store';
import { selectPlayers } from './selectors';

/** By id. */
const selectPlayersListByIds = (state: RootState, ids: readonly number[]) =>
  getValues(
    [...new Set(ids)].sort((first, second) => first - second),
    selectPlayers(state),
  );

const selectPlayersByIds = (state: RootState, ids: readonly number[]) =>
  toIdsMap(selectPlayersListByIds(state, ids));

/** @kept */
export { selectPlayersByIds, selectPlayersListByIds };
