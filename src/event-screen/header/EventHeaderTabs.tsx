import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { EMPTY_ARRAY, globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { buildConfig } from '@/platform/build-config';
import { selectBroadcastAvailabilityByEventId } from '@/sports-data/broadcasts/selectors';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { getEventBetradarSourceId } from '@/sports-data/events/utils/event-outcomes';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { eventContainerActions as lineActions } from '@/sports-data/open-event/line-event-container';
import { eventContainerActions as liveActions } from '@/sports-data/open-event/live-event-container';
import { Icon, type IconName } from '@/ui/icon';
import { BottomPanelTypes, IBottomPanelVMTid, panelContentWith } from '@/ui/overlays/panel';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { useEventField } from '../pieces/event-fields';

interface HeaderTab {
  key: EEventTabs;
  icon: IconName;
  label: TextKey;
}

const EventHeaderTabGroup = {
  Statistic: (isLive: boolean): HeaderTab => ({
    key: isLive ? EEventTabs.Live : EEventTabs.Line,
    icon: 'EventStat',
    label: 'statistics',
  }),
  Broadcast: { key: EEventTabs.VideoBroadcast, icon: 'EventStream', label: 'stream' },
  LiveTracker: { key: EEventTabs.LiveTracker, icon: 'EventLiveTracker', label: 'live tracker' },
} satisfies Record<string, HeaderTab | ((isLive: boolean) => HeaderTab)>;

interface EventHeaderTabItemProps {
  el: HeaderTab;
  currentActiveTab: EEventTabs;
  onPress: (key: EEventTabs) => void;
}

const EventHeaderTabItem = observer(({ el, currentActiveTab, onPress }: EventHeaderTabItemProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { PermanentWhite, TransparentSecondary } = useTokenSubTheme().Content;
  const isActive = el.key === currentActiveTab;
  return (
    <Touchable
      role="tab"
      aria-label={get(el.label)}
      aria-selected={isActive}
      fades
      onPress={() => onPress(el.key)}
      style={styles.tab}
    >
      <Icon name={el.icon} color={isActive ? PermanentWhite : TransparentSecondary} />
      {isActive && <View style={[styles.indicator, { backgroundColor: PermanentWhite }]} />}
    </Touchable>
  );
});

/** Opens a panel with earlier matches of both competitors. The selected tab doesn't change. */
const HeadToHeadTab = observer(({ matchId }: { matchId: string }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const { PermanentWhite, TransparentSecondary } = useTokenSubTheme().Content;
  return (
    <Touchable
      role="button"
      aria-label={get('head to head')}
      onPress={() =>
        openPanel({ component: panelContentWith(BottomPanelTypes.HeadToHeadPanel, { matchId }) })
      }
      style={styles.headToHead}
    >
      {({ pressed }) => (
        <Icon name="EventH2H" size={24} color={pressed ? PermanentWhite : TransparentSecondary} />
      )}
    </Touchable>
  );
});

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
  headToHead: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  tab: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  indicator: {
    position: 'absolute',
    bottom: -1,
    left: 0,
    right: 0,
    height: 2,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
});
