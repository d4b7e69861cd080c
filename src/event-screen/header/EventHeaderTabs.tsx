import { StyleSheet, View } from 'react-native';
import { EMPTY_ARRAY, globalConfig } from '@/core/config';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { buildConfig } from '@/platform/build-config';
import { selectBroadcastAvailabilityByEventId } from '@/sports-data/broadcasts/selectors';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { getEventBetradarSourceId } from '@/sports-data/events/utils/event-outcomes';
import type { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import { useEventField } from '../pieces/useEventField';
import { EventHeaderTabItem } from './EventHeaderTabItem';
import { HeadToHeadTab } from './HeadToHeadTab';
import { EventHeaderTabGroup, type HeaderTab } from './header-tabs';

interface EventHeaderTabsProps {
  eventId: number;
  isLive: boolean;
  currentActiveTab: EEventTabs;
}

export const EventHeaderTabs = ({ eventId, isLive, currentActiveTab }: EventHeaderTabsProps) => {
  const dispatch = useAppDispatch();
  const sourceId = getEventBetradarSourceId(useEventField(eventId, 'sources'));
  // An external script draws the live tracker (an animation of the match) and the earlier matches of both teams. Hide
  // their tabs if the address of the script or its id for the match is unknown.
  const matchId = buildConfig.BETRADAR_WIDGETS_URL ? sourceId : undefined;
  // Request whether the match has a video. Lists of matches do this, too, but users can also reach this page without
  // such a list.
  useFetchBroadcastAvailability(isLive ? [{ id: eventId }] : EMPTY_ARRAY);
  const hasBroadcast = useAppSelector((state) => selectBroadcastAvailabilityByEventId(state, eventId));

  const { Statistic, Broadcast, LiveTracker } = EventHeaderTabGroup;
  const tabs: HeaderTab[] = [Statistic(isLive)];
  if (isLive && hasBroadcast && globalConfig.FEATURE_FLAGS.BROADCAST_ENABLED) tabs.push(Broadcast);
  if (isLive && matchId) tabs.push(LiveTracker);

  const { toggleTabEvent } = isLive ? liveActions : lineActions;
  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => (
          <EventHeaderTabItem
            key={tab.key}
            el={tab}
            currentActiveTab={currentActiveTab}
            onPress={(key) => dispatch(toggleTabEvent(key, eventId))}
          />
        ))}
      </View>
      {!isLive && !!matchId && <HeadToHeadTab matchId={matchId} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  tabs: { flexDirection: 'row', gap: 4 },
});
