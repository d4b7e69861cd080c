import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import type { EventResult, SideEffects } from '../events/requests/fetch-payload';
import { eventsProviderActions as actions } from '../events/store/slice';

/**
 * Loads an event, and keeps its odds current by a stream while the screen is visible. Pass the same `sideEffects`
 * object each time, because a new one would restart the stream.
 */
export const useSSEEvent = (eventId: number, sideEffects: SideEffects<EventResult>) => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(actions.fetchEvent({ reqData: { eventId }, sideEffects }));
      dispatch(actions.subscribeEventProbabilitiesSSE({ eventId }));
      return () => void dispatch(actions.unsubscribeEventProbabilitiesSSE({ eventId }));
    }, [dispatch, eventId, sideEffects]),
  );
};
