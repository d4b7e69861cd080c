import type { PropsWithChildren } from 'react';
import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { sportCountersProviderSaga } from './workflow';

/** Counts the events of each sport. */
export const useSportCountersProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: sportCountersProviderSaga });
};

/** @kept */
export const SportCountersProvider = ({ children }: PropsWithChildren) => {
  useSportCountersProvider();
  return children;
};
