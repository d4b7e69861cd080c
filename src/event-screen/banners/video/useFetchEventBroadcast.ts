import { selectAccountUser } from '@/account/provider/selectors';
import { globalConfig } from '@/core/config';
import { useInterval, useIntervalForTimer } from '@/core/hooks/useInterval';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { BroadcastType } from '@/core/wire';
import { buildConfig } from '@/platform/build-config';
import { BROADCAST_POLLING_INTERVAL } from '@/sports-data/broadcasts';
import { selectBroadcastByEventId, selectHasBroadcastFailed } from '@/sports-data/broadcasts/selectors';
import { broadcastProviderActions } from '@/sports-data/broadcasts/slice';

/** While a failure has left nothing to watch. In milliseconds. */
const RETRY_INTERVAL = 5000;

interface WatchedEvent {
  eventId: number;
  /** As the server last told. */
  hasBroadcast: boolean;
}

/** Asks for the broadcast as soon as the user may watch it, and then again and again: its address may change. */
export const useFetchEventBroadcast = ({ eventId, hasBroadcast }: WatchedEvent) => {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  const mayWatch = isSignedIn && hasBroadcast && globalConfig.FEATURE_FLAGS.BROADCAST_ENABLED;
  const fetchBroadcast = () => {
    const reqData = {
      eventId,
      platform: 'm_web',
      preferredBroadcastType: BroadcastType.Hls,
      redirectUrl: buildConfig.BROADCAST_REDIRECT_URL,
    };
    dispatch(broadcastProviderActions.fetchBroadcast({ reqData }));
  };
  const isLacking = useAppSelector(
    (state) =>
      selectHasBroadcastFailed(state, eventId) &&
      !state.broadcastProvider.fetchItem.loading &&
      !selectBroadcastByEventId(state, eventId),
  );
  const interval = isLacking ? RETRY_INTERVAL : BROADCAST_POLLING_INTERVAL;
  useInterval(fetchBroadcast, null, mayWatch);
  // Also while the app is hidden: the video may go on in a window of its own.
  useIntervalForTimer(fetchBroadcast, mayWatch ? interval : null);
};
