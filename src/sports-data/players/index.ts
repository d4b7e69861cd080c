import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { playersProviderSaga } from './workflow';

/** Keeps the names of the players that outcomes are about. */
export const usePlayersProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: playersProviderSaga });
};
