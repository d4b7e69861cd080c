import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { eventContainerActions as lineEventActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveEventActions } from '@/sports-data/open-event/live-event-container';

/**
 * Returns a function that selects the first tab at the top of an event's screen. Call it before opening the event,
 * because the app stores which tab was selected last.
 */
export const useShowFirstEventTab = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    (eventId: number) => {
      dispatch(liveEventActions.toggleTabEvent(EEventTabs.Live, eventId));
      dispatch(lineEventActions.toggleTabEvent(EEventTabs.Line, eventId));
    },
    [dispatch],
  );
};
