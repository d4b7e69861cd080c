import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { lineProviderSaga } from './workflow';

/** Adds the reducer and the saga for upcoming tournaments and events to the store. */
export const useLineProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: lineProviderSaga });
};
