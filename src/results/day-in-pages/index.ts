import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer as counters, sliceKey as countersKey } from '../counters/slice';
import { name, reducer } from './slice';
import { resultProviderRootSaga } from './workflow';

/** Loads match results page by page from "/v2/event-results", and how many results each sport has. */
export const useEventResultsProviderV2 = () => {
  useInjectReducer({ key: countersKey, reducer: counters });
  useInjectReducer({ key: name, reducer });
  useInjectSaga({ key: name, saga: resultProviderRootSaga });
};
