import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { Event } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { toIdsArray, useAppDispatch } from '@/core/store';
import { BROADCAST_CHUNK_SIZE, BROADCAST_POLLING_INTERVAL } from '.';
import { broadcastProviderActions } from './slice';

/**
 * Requests which of the events have a broadcast: when the screen gains focus, when events are added, and every minute.
 */
export const useFetchBroadcastAvailability = (events: readonly Pick<Event, 'id'>[]) => {
  const dispatch = useAppDispatch();
  // This text stays the same when only odds change. The list `events` doesn't, and would cause a new request each time.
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
