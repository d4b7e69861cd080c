import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './state/slice';
import { basketProviderSaga } from './workflows/root';

/**
 * Registers the slice and the workflow of the bet slip. An app that uses this hook must also render `SlipBackground`,
 * which loads the outcomes in the bet slip and tells the user the results of bets.
 */
export const useBasketProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: basketProviderSaga });
};

/** @kept Not used by this app, but by other apps that share this code and use this name. */
export { useBasketProvider as useInjectBasketStore };
