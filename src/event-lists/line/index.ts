import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { lineProviderSaga } from './workflow';

/** Knows which tournaments and events are to come, under the filters that all lists of the line share. */
export const useLineProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: lineProviderSaga });
};
