import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { liveContainerSaga } from './workflow';

/** Knows which events are live in each sport. */
export const useLiveProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: liveContainerSaga });
};
