import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { broadcastProviderSaga } from './workflow';

/** How often lists ask which of their events can be watched, and an open broadcast for its address. */
export const BROADCAST_POLLING_INTERVAL = 60_000;
/** The most events in one such request. */
export const BROADCAST_CHUNK_SIZE = 100;

export const useBroadcastProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: broadcastProviderSaga });
};
