import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { resultsProviderSaga } from './workflow';

/** Holds all results of one day, as the first endpoint gives them in one answer. */
export const useResultsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: resultsProviderSaga });
};
