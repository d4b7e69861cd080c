import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { Sport } from '@/api/models/reference';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { PartBoundary } from '@/core/monitoring';
import { useAppSelector } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';
import { EEventTabs } from '@/sports-data/open-event/event-tabs';
import { getBriefEventTitle } from '@/sports-data/vocabulary/competitors';
import { PageTitle } from '@/ui/page-title';
import { makeStyleSheetFromTheme, SPORT_COLORS, useTokenSubTheme } from '@/ui/theme';
import { EventBannerComments } from '../banners/comments/EventBannerComments';
import { EventBannerSearch } from '../banners/search/EventBannerSearch';
import { EventStatistic } from '../banners/statistics/EventStatistic';
import { EventBannerVideoBroadcast } from '../banners/video/EventBannerVideoBroadcast';
import { type PageEvent, useEventField, useEventSport } from '../pieces/event-fields';
import { CaptureArea } from '../share/CaptureArea';
import { IShareEventServiceTid } from '../share/share-event-service';
import { EventBannerLiveTracker } from '../widgets/EventBannerLiveTracker';
import { EventHeaderTabs } from './EventHeaderTabs';
import { EventNavigation } from './EventNavigation';
import { TournamentTitle } from './TournamentTitle';

const EVENT_BANNERS: Partial<Record<EEventTabs, ComponentType<{ event: PageEvent }>>> = {
  [EEventTabs.Line]: EventStatistic,
  [EEventTabs.Live]: EventStatistic,
  [EEventTabs.Comment]: EventBannerComments,
  [EEventTabs.Search]: EventBannerSearch,
  [EEventTabs.VideoBroadcast]: EventBannerVideoBroadcast,
  [EEventTabs.LiveTracker]: EventBannerLiveTracker,
};

/** Returns the component that the event's header shows while this tab is selected. */
const getEventBanner = (tab: EEventTabs) => EVENT_BANNERS[tab] ?? EventStatistic;

const getSportColor = ({ id, genericSportId }: Sport) => {
  const { generic, default: own } = SPORT_COLORS;
  return generic[genericSportId ?? ''] ?? own[id] ?? own[0];
};

/** Darkens the sport's colour, so that white text is readable on bright colours, too. */
const veil = ['rgba(0, 0, 0, 0.18)', 'rgba(0, 0, 0, 0.45)'] as const;

/**
 * An invisible title for the page, which contains the names of both teams. Screen readers read it when the page opens.
 */
const EventPageTitle = ({ id }: { id: number }) => {
  const title = useAppSelector((state) => {
    const event = selectEventById(state, id);
    return event && getBriefEventTitle(event);
  });
  return <PageTitle title={title} />;
};

/**
 * The header of an event's page. It covers the top of the list of markets, and collapses while the list scrolls. It
 * must not shrink faster than the list moves, because a gap would appear between them.
 */
export const EventHeader = observer(({ event }: { event: PageEvent }) => {
  const { id, live } = event;
  const { insets } = useInject(ILayoutServiceTid);
  const styles = getStyleEventHeader(useTokenSubTheme());
  const { viewShotRef } = useInject(IShareEventServiceTid);
  const sport = useEventSport(id);
  const sportColor = sport && getSportColor(sport);
  const tournament = useEventField(id, 'tournament');
  const currentTab = useAppSelector(
    ({ liveEventContainer, lineEventContainer }) =>
      (live ? liveEventContainer : lineEventContainer).layout.tabByEvent[id] ??
      (live ? EEventTabs.Live : EEventTabs.Line),
  );
  const Banner = getEventBanner(currentTab);
  return (
    <View
      // Let TalkBack read the parts of the header one by one.
      importantForAccessibility="no"
      style={[styles.header, { backgroundColor: sportColor }]}
      testID="event.header"
    >
      <EventPageTitle id={id} />
      <LinearGradient colors={veil} style={styles.veil} />
      <View style={[styles.top, { paddingTop: insets.top }]}>
        {tournament && (
          <>
            <EventNavigation event={event} tournament={tournament} sportBgColor={sportColor} />
            <TournamentTitle name={tournament.name} />
          </>
        )}
        <EventHeaderTabs eventId={id} isLive={live} currentActiveTab={currentTab} />
      </View>
      <CaptureArea area={viewShotRef}>
        <PartBoundary subject={Banner}>
          <Banner event={event} />
        </PartBoundary>
      </CaptureArea>
    </View>
  );
});

const getStyleEventHeader = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  header: { overflow: 'hidden' },
  // The dark layer behind the header is higher than any header. If its height followed the collapsing header, it would
  // be drawn again at each step.
  veil: { position: 'absolute', top: 0, left: 0, right: 0, height: 600 },
  top: {
    borderBottomWidth: 1,
    borderBottomColor: Divider.TransparentSecondary,
    backgroundColor: Surface.TransparentSecondary,
  },
}));
