import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { searchProviderSaga } from './workflow';

export const useSearchProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: searchProviderSaga });
};
