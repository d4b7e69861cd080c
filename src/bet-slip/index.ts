import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './state/slice';
import { basketProviderSaga } from './workflows/root';

/** Keeps the user's bet slip. `SlipBackground` has to be drawn somewhere too. */
export const useBasketProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: basketProviderSaga });
};

/** @kept */
export { useBasketProvider as useInjectBasketStore };
