import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { resultsProviderSaga } from './workflow';

/** Holds the results of one day. */
export const useResultsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: resultsProviderSaga });
};
