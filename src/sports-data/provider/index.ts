import type { PropsWithChildren } from 'react';
import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from '../events/store/slice';
import { eventsProviderSaga } from './root';

/** Keeps every event that was fetched or streamed, and its odds. */
export const useEventsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: eventsProviderSaga });
};

/** @kept */
export const EventsProvider = ({ children }: PropsWithChildren) => {
  useEventsProvider();
  return children;
};
