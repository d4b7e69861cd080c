import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { resultsProviderSaga } from './workflow';

/** Loads all results of a day at once from "/event-results". */
export const useResultsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: resultsProviderSaga });
};
