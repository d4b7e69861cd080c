import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import type { EventResult, SideEffects } from '../events/requests/fetch-payload';
import { eventsProviderActions as actions } from '../events/store/slice';

/**
 * Loads an event, and receives its new odds while the screen is visible. `sideEffects` creates the actions to dispatch
 * after loading. Pass the same object each time, because a different one would load the event again.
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
