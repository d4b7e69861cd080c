import type { TextKey } from '@/localization/dictionaries';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import type { IconName } from '@/ui/icon';

export interface HeaderTab {
  key: EEventTabs;
  icon: IconName;
  label: TextKey;
}

export const EventHeaderTabGroup = {
  Statistic: (isLive: boolean): HeaderTab => ({
    key: isLive ? EEventTabs.Live : EEventTabs.Line,
    icon: 'EventStat',
    label: 'statistics',
  }),
  Broadcast: { key: EEventTabs.VideoBroadcast, icon: 'EventStream', label: 'stream' },
  LiveTracker: { key: EEventTabs.LiveTracker, icon: 'EventLiveTracker', label: 'live tracker' },
} satisfies Record<string, HeaderTab | ((isLive: boolean) => HeaderTab)>;
