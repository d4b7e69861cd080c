import type { ComponentType } from 'react';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import type { PageEvent } from '../pieces/page-event';
import { EventBannerLiveTracker } from '../widgets/EventBannerLiveTracker';
import { EventBannerComments } from './comments/EventBannerComments';
import { EventBannerSearch } from './search/EventBannerSearch';
import { EventStatistic } from './statistics/EventStatistic';
import { EventBannerVideoBroadcast } from './video/EventBannerVideoBroadcast';

const EVENT_BANNERS: Partial<Record<EEventTabs, ComponentType<{ event: PageEvent }>>> = {
  [EEventTabs.Line]: EventStatistic,
  [EEventTabs.Live]: EventStatistic,
  [EEventTabs.Comment]: EventBannerComments,
  [EEventTabs.Search]: EventBannerSearch,
  [EEventTabs.VideoBroadcast]: EventBannerVideoBroadcast,
  [EEventTabs.LiveTracker]: EventBannerLiveTracker,
};

/** Returns the component that the event's header shows while this tab is selected. */
export const getEventBanner = (tab: EEventTabs) => EVENT_BANNERS[tab] ?? EventStatistic;
