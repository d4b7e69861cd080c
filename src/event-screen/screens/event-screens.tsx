import { useIsFocused, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import type { ErrorPayload } from '@/api/errors';
import { EEventMessageSSEType } from '@/api/streams';
import { globalConfig } from '@/core/config';
import { useAppReturn } from '@/core/hooks/useAppReturn';
import { useInterval } from '@/core/hooks/useInterval';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { selectEventById, selectEventFetchItem } from '@/sports-data/events/selectors';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { OddsPage } from '@/sports-data/odds-age';
import type { EventRouteParams } from '@/sports-data/open-event/event-route';
import { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import { eventsProviderSideEffects } from '@/sports-data/side-effects';
import { selectEventProbabilitiesStatusSSEById } from '@/sports-data/streams/selectors';
import { useSSEEvent } from '@/sports-data/streams/useSSEEvent';
import { Event } from '../page/Event';
import { useLastError } from '../pieces/useLastError';
import { MissingEvent } from './MissingEvent';
import { useIsFocusedOrModal } from './useIsFocusedOrModal';

const LIVE_EVENT_POLLING_INTERVAL = 2000;
const LINE_EVENT_POLLING_INTERVAL = 3000;

interface OpenedEventProps {
  eventId: number;
  actions: typeof lineActions | typeof liveActions;
  /**
   * The time between two requests for the event, in milliseconds. While the feature flag `EVENT_SSE_PROBS` is off, live
   * events use `LIVE_EVENT_POLLING_INTERVAL` instead.
   */
  pollingInterval: number;
}

interface OpenEvent {
  event: ReturnType<typeof selectEventById>;
}

/** Compares the fields of an event on which its whole page depends. If they are equal, the page doesn't re-render. */
const isEqualLineEvent = ({ event: previous }: OpenEvent, { event: next }: OpenEvent) =>
  previous?.id === next?.id && previous?.status === next?.status && previous?.live === next?.live;

const useOpenedEvent = (eventId: number) =>
  useAppSelector((state) => ({ event: selectEventById(state, eventId) }), isEqualLineEvent).event;

/**
 * True if the server has removed an event that the app has already loaded. If the response contains no list of errors, it
 * may come from a gateway while the server restarts.
 */
const isRemoved = (error: ErrorPayload | null) =>
  error?.response?.status === 404 && error.code !== ErrorCode.Unknown;

/**
 * The page of an event. If the store doesn't contain the event, shows a placeholder, or a message that the server
 * doesn't know the event.
 */
const EventPage = ({ eventId }: { eventId: number }) => {
  const event = useOpenedEvent(eventId);
  const error = useLastError(useAppSelector((state) => selectEventFetchItem(state, eventId)));
  if (event) return <Event event={event} isUnknown={isRemoved(error)} />;
  return <MissingEvent isUnknown={error?.response?.status === 404} />;
};

interface FollowedOddsProps {
  eventId: number;
  /** True while the server sends each change of the odds to the app. Otherwise, the app requests the odds regularly. */
  isStreamed?: boolean;
}

const FollowedOdds = ({ eventId, isStreamed = false, children }: PropsWithChildren<FollowedOddsProps>) => {
  const request = useAppSelector((state) => selectEventFetchItem(state, eventId));
  const { requestedAt } = request;
  const error = useLastError(request);
  // If the server has removed the event, there will be no newer odds, so the app doesn't mark the present ones as
  // outdated.
  const areRequested = !isStreamed && !isRemoved(error);
  return (
    <OddsPage currentAt={areRequested ? requestedAt : undefined} hasFailed={areRequested && !!error}>
      {children}
    </OddsPage>
  );
};

const EventPolling = ({ eventId, actions, pollingInterval }: OpenedEventProps) => {
  const dispatch = useAppDispatch();
  const isLive = useOpenedEvent(eventId)?.live;
  const fetchEvent = () => void dispatch(actions.fetchEvent({ eventId }));
  useInterval(fetchEvent, isLive ? LIVE_EVENT_POLLING_INTERVAL : pollingInterval, true);
  useAppReturn(fetchEvent);
  return (
    <FollowedOdds eventId={eventId}>
      <EventPage eventId={eventId} />
    </FollowedOdds>
  );
};

const { CLOSED, ERROR, PENDING } = EEventMessageSSEType;

/** Options for updating an event whose competitors' logos the app has already requested. */
const WITHOUT_LOGOS = { withCompetitorsLogo: false };

/**
 * Keeps an event current by a stream of odds. The stream contains no clock and no score, so the app requests these
 * regularly. If the stream fails, the app requests the odds, too.
 */
const EventSSE = ({ eventId, pollingInterval }: OpenedEventProps) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isKnown = !!useOpenedEvent(eventId);
  const hasFailed = useAppSelector((state) => !!selectEventFetchItem(state, eventId).error);
  const stream = useAppSelector((state) => selectEventProbabilitiesStatusSSEById(state, eventId)?.type);
  const isStreamDown = stream === ERROR || stream === CLOSED;
  const sideEffects = eventsProviderSideEffects.event;
  useSSEEvent(eventId, sideEffects);

  const { fetchEvent, fetchEvents } = eventsProviderActions;
  const catchUp = () => {
    // The app loads all odds when the page opens, and then receives the changed ones by a stream. While the stream
    // works, `fetchEvents` is enough: it requests the clock and the score, but only a few odds. If
    // `NEW_OUTCOMES_STRUCT_ENABLED` is off, `fetchEvents` doesn't update the names of outcomes. After a failed request
    // for all odds, repeat this request, because the page may still be empty.
    const canUseLightRequest =
      isKnown && !hasFailed && !isStreamDown && globalConfig.FEATURE_FLAGS.NEW_OUTCOMES_STRUCT_ENABLED;
    dispatch(
      canUseLightRequest
        ? fetchEvents({ reqData: { ids: [eventId] }, params: WITHOUT_LOGOS })
        : fetchEvent({ reqData: { eventId }, sideEffects }),
    );
  };
  useInterval(catchUp, isFocused ? pollingInterval : null);
  // If the stream of odds has failed, the app may wait minutes before it opens the stream again. So request the odds as
  // soon as the user returns to the app.
  useAppReturn(() => {
    if (isStreamDown && isFocused) catchUp();
  });
  return (
    <FollowedOdds eventId={eventId} isStreamed={!isStreamDown && stream !== PENDING}>
      <EventPage eventId={eventId} />
    </FollowedOdds>
  );
};

const OpenedEvent = (props: OpenedEventProps) =>
  globalConfig.FEATURE_FLAGS.EVENT_SSE_PROBS ? <EventSSE {...props} /> : <EventPolling {...props} />;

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
