import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
import { broadcastProviderSaga } from './workflow';

/**
 * How often the app checks which events have a video broadcast. While the user watches one, its address is renewed at
 * the same interval.
 */
export const BROADCAST_POLLING_INTERVAL = 60_000;
/** A request for broadcasts may contain at most this many events. */
export const BROADCAST_CHUNK_SIZE = 100;

export const useBroadcastProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: broadcastProviderSaga });
};
