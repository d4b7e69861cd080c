import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { eventContainerActions as lineEventActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveEventActions } from '@/sports-data/open-event/live-event-container';

/**
 * Returns a function that resets the header of an event to its first tab. Call it before opening the event, because
 * the last selected tab is stored.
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
