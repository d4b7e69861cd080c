import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { broadcastProviderSaga } from './workflow';

/** The interval for checking which events have a broadcast, and for renewing the address of an open broadcast. */
export const BROADCAST_POLLING_INTERVAL = 60_000;
/** The most events in one request for broadcasts. */
export const BROADCAST_CHUNK_SIZE = 100;

export const useBroadcastProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: broadcastProviderSaga });
};
