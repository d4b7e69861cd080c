import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { lineProviderSaga } from './workflow';

/** Adds the slice and workflow of upcoming tournaments and events. */
export const useLineProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: lineProviderSaga });
};
