import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { eventContainerActions as lineEventActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveEventActions } from '@/sports-data/open-event/live-event-container';

/** For whoever opens an event: its header would else begin with the tab that was chosen there before. */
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
