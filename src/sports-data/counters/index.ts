import type { PropsWithChildren } from 'react';
import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { sportCountersProviderSaga } from './workflow';

/** Registers the slice that stores how many events each sport has. */
export const useSportCountersProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: sportCountersProviderSaga });
};

/**
 * @kept Not used by this app, but by other apps that share this code and use this component instead of the hook
 * `useSportCountersProvider`.
 */
export const SportCountersProvider = ({ children }: PropsWithChildren) => {
  useSportCountersProvider();
  return children;
};
