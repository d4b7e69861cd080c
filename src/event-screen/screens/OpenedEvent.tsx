import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { EEventMessageSSEType } from '@/api/streams';
import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { useWake } from '@/core/hooks/useWake';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectEventById, selectEventFetchItem } from '@/sports-data/events/selectors';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { OddsPage } from '@/sports-data/odds-age';
import type { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import type { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import { isEqualLineEvent } from '@/sports-data/redraw-rules/open-event';
import { eventsProviderSideEffects } from '@/sports-data/side-effects';
import { selectEventProbabilitiesStatusSSEById } from '@/sports-data/streams/selectors';
import { useSSEEvent } from '@/sports-data/streams/useSSEEvent';
import { Event } from '../page/Event';
import { useLastError } from '../pieces/useLastError';
import { MissingEvent } from './MissingEvent';

export const LIVE_EVENT_POLLING_INTERVAL = 2000;
export const LINE_EVENT_POLLING_INTERVAL = 3000;

export interface OpenedEventProps {
  eventId: number;
  actions: typeof lineActions | typeof liveActions;
  /** In milliseconds. A live event is asked for as often on either screen. */
  pollingInterval: number;
}

const useOpenedEvent = (eventId: number) =>
  useAppSelector((state) => ({ event: selectEventById(state, eventId) }), isEqualLineEvent).event;

/** The page, unless there is nothing to show on it. An event that the server has dropped may still be in the store. */
const EventPage = ({ eventId }: { eventId: number }) => {
  const event = useOpenedEvent(eventId);
  const error = useLastError(useAppSelector((state) => selectEventFetchItem(state, eventId)));
  const isUnknown = error?.response?.status === 404;
  return event ? <Event event={event} isUnknown={isUnknown} /> : <MissingEvent isUnknown={isUnknown} />;
};

interface FollowedOddsProps {
  eventId: number;
  /** They come by themselves. */
  isStreamed?: boolean;
}

const FollowedOdds = ({ eventId, isStreamed = false, children }: PropsWithChildren<FollowedOddsProps>) => {
  const request = useAppSelector((state) => selectEventFetchItem(state, eventId));
  const { askedAt } = request;
  const error = useLastError(request);
  // Of an event that the server has dropped there is nothing to update.
  const isUnknown = error?.response?.status === 404;
  return (
    <OddsPage currentAt={isStreamed || isUnknown ? undefined : askedAt} hasFailed={!!error && !isUnknown}>
      {children}
    </OddsPage>
  );
};

const EventPolling = ({ eventId, actions, pollingInterval }: OpenedEventProps) => {
  const dispatch = useAppDispatch();
  const isLive = useOpenedEvent(eventId)?.live;
  const ask = () => void dispatch(actions.fetchEvent({ eventId }));
  useInterval(ask, isLive ? LIVE_EVENT_POLLING_INTERVAL : pollingInterval, true);
  useWake(ask);
  return (
    <FollowedOdds eventId={eventId}>
      <EventPage eventId={eventId} />
    </FollowedOdds>
  );
};

const { CLOSED, ERROR, PENDING } = EEventMessageSSEType;

/**
 * The stream tells of odds alone: how the match goes is asked for beside it, and the whole event while there is no
 * stream.
 */
const EventSSE = ({ eventId, pollingInterval }: OpenedEventProps) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isKnown = !!useOpenedEvent(eventId);
  const stream = useAppSelector((state) => selectEventProbabilitiesStatusSSEById(state, eventId)?.type);
  const isLost = stream === ERROR || stream === CLOSED;
  const sideEffects = eventsProviderSideEffects.event;
  useSSEEvent(eventId, sideEffects);

  const { fetchEvent, fetchEvents } = eventsProviderActions;
  const catchUp = () => {
    // Lists come without most odds, from which the older computations begin anew with each message.
    const isEnough = isKnown && !isLost && globalConfig.FEATURE_FLAGS.NEW_OUTCOMES_STRUCT_ENABLED;
    dispatch(
      isEnough
        ? fetchEvents({ reqData: { ids: [eventId] } })
        : fetchEvent({ reqData: { eventId }, sideEffects }),
    );
  };
  useInterval(catchUp, isFocused ? pollingInterval : null);
  // A stream that was open begins anew by itself, with all odds.
  useWake(() => {
    if (isLost && isFocused) catchUp();
  });
  return (
    <FollowedOdds eventId={eventId} isStreamed={!isLost && stream !== PENDING}>
      <EventPage eventId={eventId} />
    </FollowedOdds>
  );
};

export const OpenedEvent = (props: OpenedEventProps) =>
  globalConfig.FEATURE_FLAGS.EVENT_SSE_PROBS ? <EventSSE {...props} /> : <EventPolling {...props} />;
