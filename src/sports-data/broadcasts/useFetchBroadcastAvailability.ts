import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { Event } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { toIdsArray, useAppDispatch } from '@/core/store';
import { BROADCAST_CHUNK_SIZE, BROADCAST_POLLING_INTERVAL } from '.';
import { broadcastProviderActions } from './slice';

/** Asks which of the shown events can be watched: when their screen gains focus, when others join them, and each minute. */
export const useFetchBroadcastAvailability = (events: readonly Pick<Event, 'id'>[]) => {
  const dispatch = useAppDispatch();
  // A text, since the list is a new one with each odd that moves.
  const idsText = toIdsArray(events).join();

  const fetchAvailability = useCallback(() => {
    if (!globalConfig.FEATURE_FLAGS.BROADCAST_AVAILABILITY_ENABLED || !idsText) return;
    const ids = idsText.split(',').map(Number);
    for (let start = 0; start < ids.length; start += BROADCAST_CHUNK_SIZE) {
      const eventIds = ids.slice(start, start + BROADCAST_CHUNK_SIZE);
      dispatch(broadcastProviderActions.fetchBroadcastsAvailability({ reqData: { eventIds } }));
    }
  }, [idsText, dispatch]);

  useFocusEffect(fetchAvailability);
  useInterval(fetchAvailability, BROADCAST_POLLING_INTERVAL);
};
