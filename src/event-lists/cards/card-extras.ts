import { selectAccountUser } from '@/account/provider/selectors';
import type { Event } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { useAppSelector } from '@/core/store';
import { buildConfig } from '@/platform/build-config';
import { selectBroadcastAvailabilityByEventId } from '@/sports-data/broadcasts/selectors';
import { getEventBetradarSourceId } from '@/sports-data/events/utils/event-outcomes';
import { selectIsEventFavourite } from '@/sports-data/favourites/selectors';

/**
 * Returns whether the event has a broadcast, statistics about earlier matches of both teams ("head-to-head"), and an
 * animation of the running match ("live tracker").
 */
export const useEventFeatures = ({ id, live, sources }: Event) => {
  const hasStatistics = !!buildConfig.BETRADAR_WIDGETS_URL && !!getEventBetradarSourceId(sources);
  const broadcastEnabled = useAppSelector((state) => live && selectBroadcastAvailabilityByEventId(state, id));
  return { broadcastEnabled, h2hEnabled: !live && hasStatistics, liveTrackerEnabled: live && hasStatistics };
};

export const useIsFavorite = (eventId: number) =>
  useAppSelector(
    (state) =>
      globalConfig.FEATURE_FLAGS.FAVORITE_EVENTS_ENABLED &&
      !!selectAccountUser(state) &&
      selectIsEventFavourite(state, eventId),
  );
