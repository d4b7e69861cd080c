import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { logosProviderSaga } from './workflow';

export const useLogosProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: logosProviderSaga });
};
