import { selectAccountUser } from '@/account/provider/selectors';
import type { Event } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { useAppSelector } from '@/core/store';
import { selectBroadcastAvailabilityByEventId } from '@/sports-data/broadcasts/selectors';
import { getEventBetradarSourceId } from '@/sports-data/events/utils/event-outcomes';
import { selectIsEventFavourite } from '@/sports-data/favourites/selectors';

/** What the event offers beside its odds. */
export const useEventFeatures = ({ id, live, sources }: Event) => {
  const hasStatistics = !!getEventBetradarSourceId(sources);
  const broadcastEnabled = useAppSelector((state) => live && selectBroadcastAvailabilityByEventId(state, id));
  return { broadcastEnabled, h2hEnabled: !live && hasStatistics, liveTrackerEnabled: live && hasStatistics };
};

/** Whether the signed-in user has starred the event. */
export const useShowFavorites = (eventId: number) =>
  useAppSelector(
    (state) =>
      globalConfig.FEATURE_FLAGS.FAVORITE_EVENTS_ENABLED &&
      !!selectAccountUser(state) &&
      selectIsEventFavourite(state, eventId),
  );
