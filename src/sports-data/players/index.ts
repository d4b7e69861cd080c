import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { playersProviderSaga } from './workflow';

/** Registers the slice with the names of players, which appear in the names of outcomes. */
export const usePlayersProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: playersProviderSaga });
};
