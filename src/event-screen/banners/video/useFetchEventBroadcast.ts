import { selectAccountUser } from '@/account/provider/selectors';
import { globalConfig } from '@/core/config';
import { useInterval, useIntervalForTimer } from '@/core/hooks/useInterval';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { BroadcastType } from '@/core/wire';
import { buildConfig } from '@/platform/build-config';
import { toAbsoluteAddress } from '@/platform/page-address';
import { BROADCAST_POLLING_INTERVAL } from '@/sports-data/broadcasts';
import { selectBroadcastByEventId, selectHasBroadcastFailed } from '@/sports-data/broadcasts/selectors';
import { broadcastProviderActions } from '@/sports-data/broadcasts/slice';

const RETRY_INTERVAL_MS = 5000;

interface WatchedEvent {
  eventId: number;
  /** True if the event has a broadcast, according to the server's last response. */
  hasBroadcast: boolean;
}

/**
 * Loads the address of the video as soon as the user may watch it, and repeatedly afterwards, because it can change.
 */
export const useFetchEventBroadcast = ({ eventId, hasBroadcast }: WatchedEvent) => {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  const canWatch = isSignedIn && hasBroadcast && globalConfig.FEATURE_FLAGS.BROADCAST_ENABLED;
  const fetchBroadcast = () => {
    const { BROADCAST_REDIRECT_URL: site } = buildConfig;
    const reqData = {
      eventId,
      platform: 'm_web',
      preferredBroadcastType: BroadcastType.Hls,
      redirectUrl: site && toAbsoluteAddress(site),
    };
    dispatch(broadcastProviderActions.fetchBroadcast({ reqData }));
  };
  const needsRetry = useAppSelector(
    (state) =>
      selectHasBroadcastFailed(state, eventId) &&
      !state.broadcastProvider.fetchItem.loading &&
      !selectBroadcastByEventId(state, eventId),
  );
  const interval = needsRetry ? RETRY_INTERVAL_MS : BROADCAST_POLLING_INTERVAL;
  useInterval(fetchBroadcast, null, canWatch);
  // Request the video's address even while the app is hidden, because the video may be playing in a separate window.
  useIntervalForTimer(fetchBroadcast, canWatch ? interval : null);
};
