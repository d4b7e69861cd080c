import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { liveContainerSaga } from './workflow';

/** Adds the reducer and the saga for live events to the store. */
export const useLiveProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: liveContainerSaga });
};
