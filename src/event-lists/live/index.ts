import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { liveContainerSaga } from './workflow';

/** Adds the slice and workflow of live events. */
export const useLiveProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: liveContainerSaga });
};
