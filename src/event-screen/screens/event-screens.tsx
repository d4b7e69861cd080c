import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { ILineEventStoreTid, ILiveEventStoreTid } from '@/sports-data/open-event/event-stores';
import { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import {
  LINE_EVENT_POLLING_INTERVAL,
  LIVE_EVENT_POLLING_INTERVAL,
  OpenedEvent,
  type OpenedEventProps,
} from './OpenedEvent';
import { useIsFocusedOrModal } from './useIsFocusedOrModal';

/** Goes back when no event is open: a list takes it away when the user has returned to it. */
const EventContainer = ({
  eventId,
  ...props
}: Partial<OpenedEventProps> & Omit<OpenedEventProps, 'eventId'>) => {
  const { goBack } = useInject(INavigationServiceTid);
  useFocusEffect(
    useCallback(() => {
      if (!eventId) goBack();
    }, [eventId, goBack]),
  );
  // The list takes the event away while its page still slides out of sight.
  const [shownId, setShownId] = useState(eventId);
  if (eventId && eventId !== shownId) setShownId(eventId);
  // Another event is another page.
  return shownId ? <OpenedEvent key={shownId} eventId={shownId} {...props} /> : null;
};

const LineEventContainer = observer(() => (
  <EventContainer
    eventId={useInject(ILineEventStoreTid).eventId}
    actions={lineActions}
    selectFetchItem={(state) => state.lineEventContainer.data.fetchItem}
    pollingInterval={LINE_EVENT_POLLING_INTERVAL}
  />
));

const LiveEventContainer = observer(() => (
  <EventContainer
    eventId={useInject(ILiveEventStoreTid).eventId}
    actions={liveActions}
    selectFetchItem={(state) => state.liveEventContainer.data.fetchItem}
    pollingInterval={LIVE_EVENT_POLLING_INTERVAL}
  />
));

/** The screens show the events of their stores: whoever opens one sets its event first. */
export const LineEventScreen = () => useIsFocusedOrModal() && <LineEventContainer />;
export const LiveEventScreen = () => useIsFocusedOrModal() && <LiveEventContainer />;
