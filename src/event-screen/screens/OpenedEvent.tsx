import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { RequestState } from '@/api/errors';
import { EEventMessageSSEType } from '@/api/streams';
import { globalConfig } from '@/core/config';
import { useInterval } from '@/core/hooks/useInterval';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import type { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import type { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import { isEqualLineEvent } from '@/sports-data/redraw-rules/open-event';
import { eventsProviderSideEffects } from '@/sports-data/side-effects';
import { selectEventProbabilitiesStatusSSEById } from '@/sports-data/streams/selectors';
import { useSSEEvent } from '@/sports-data/streams/useSSEEvent';
import { FullScreenLoader } from '@/ui/loaders';
import { OutdatedNotice } from '@/ui/screen';
import { Event } from '../page/Event';
import type { PageEvent } from '../page/header-props';

export const LIVE_EVENT_POLLING_INTERVAL = 2000;
export const LINE_EVENT_POLLING_INTERVAL = 3000;

export interface OpenedEventProps {
  eventId: number;
  actions: typeof lineActions | typeof liveActions;
  /** The last request of these actions. */
  selectFetchItem: (state: RootState) => RequestState;
  /** In milliseconds. A live event is asked for as often on either screen. */
  pollingInterval: number;
}

const usePageEvent = (eventId: number): PageEvent | undefined =>
  useAppSelector((state) => ({ event: selectEventById(state, eventId) }), isEqualLineEvent).event;

const EventOrLoader = ({ event }: { event?: PageEvent }) =>
  event ? <Event event={event} /> : <FullScreenLoader />;

/** How the last request ended holds until the next one has ended too, or the notice would flicker. */
const PollingNotice = ({ selectFetchItem }: Pick<OpenedEventProps, 'selectFetchItem'>) => {
  const { loading, error } = useAppSelector(selectFetchItem);
  const [hasFailed, setHasFailed] = useState(false);
  if (!loading && hasFailed !== !!error) setHasFailed(!!error);
  return <OutdatedNotice isOutdated={hasFailed} />;
};

const EventPolling = ({ eventId, actions, selectFetchItem, pollingInterval }: OpenedEventProps) => {
  const dispatch = useAppDispatch();
  const event = usePageEvent(eventId);
  useInterval(
    () => void dispatch(actions.fetchEvent({ eventId })),
    event?.live ? LIVE_EVENT_POLLING_INTERVAL : pollingInterval,
    true,
  );
  return (
    <>
      <EventOrLoader event={event} />
      {event && <PollingNotice selectFetchItem={selectFetchItem} />}
    </>
  );
};

/** Once it is open the stream goes on by itself; until then, event and stream are asked for again and again. */
const EventSSE = ({ eventId, pollingInterval }: OpenedEventProps) => {
  const dispatch = useAppDispatch();
  const event = usePageEvent(eventId);
  const isFocused = useIsFocused();
  const stream = useAppSelector((state) => selectEventProbabilitiesStatusSSEById(state, eventId)?.type);
  const isMissing = !event || stream === EEventMessageSSEType.ERROR;
  const sideEffects = eventsProviderSideEffects.event;
  useSSEEvent(eventId, sideEffects);
  useInterval(
    () => {
      dispatch(eventsProviderActions.fetchEvent({ reqData: { eventId }, sideEffects }));
      if (stream !== EEventMessageSSEType.PENDING)
        dispatch(eventsProviderActions.subscribeEventProbabilitiesSSE({ eventId }));
    },
    isFocused && isMissing ? pollingInterval : null,
  );
  return (
    <>
      <EventOrLoader event={event} />
      {event && <OutdatedNotice isOutdated={stream === EEventMessageSSEType.ERROR} />}
    </>
  );
};

export const OpenedEvent = (props: OpenedEventProps) =>
  globalConfig.FEATURE_FLAGS.EVENT_SSE_PROBS ? <EventSSE {...props} /> : <EventPolling {...props} />;
