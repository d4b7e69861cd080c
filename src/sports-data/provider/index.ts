import type { PropsWithChildren } from 'react';
import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from '../events/store/slice';
import { eventsProviderSaga } from './root';

/** Registers the slice with all events and their odds. */
export const useEventsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: eventsProviderSaga });
};

/**
 * @kept Not used by this app, but by other apps that share this code. Registers the store's slice with all events and
 * their odds.
 */
export const EventsProvider = ({ children }: PropsWithChildren) => {
  useEventsProvider();
  return children;
};
