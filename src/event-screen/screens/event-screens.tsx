import { useRoute } from '@react-navigation/native';
import type { EventRouteParams } from '@/sports-data/open-event/event-route';
import { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import {
  LINE_EVENT_POLLING_INTERVAL,
  LIVE_EVENT_POLLING_INTERVAL,
  OpenedEvent,
  type OpenedEventProps,
} from './OpenedEvent';
import { useIsFocusedOrModal } from './useIsFocusedOrModal';

/** The screen of an event. Renders nothing while the user is on another screen, such as the home page. */
const EventScreen = (props: Omit<OpenedEventProps, 'eventId'>) => {
  const { eventId } = useRoute().params as EventRouteParams;
  return useIsFocusedOrModal() && <OpenedEvent key={eventId} eventId={eventId} {...props} />;
};

export const LineEventScreen = () => (
  <EventScreen actions={lineActions} pollingInterval={LINE_EVENT_POLLING_INTERVAL} />
);
export const LiveEventScreen = () => (
  <EventScreen actions={liveActions} pollingInterval={LIVE_EVENT_POLLING_INTERVAL} />
);
