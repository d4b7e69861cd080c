import { observer } from 'mobx-react-lite';
import { memo, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/models/events';
import { useInject } from '@/core/ioc';
import { PartBoundary } from '@/core/monitoring';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { nextPaint } from '@/platform/event-loop';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { OddsPage } from '@/sports-data/odds-age';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { FailedComponent, NoDataComponent } from '@/ui/blocks';
import { useEventCardProps } from '../cards/useEventCardProps';
import { HomeCarousel } from '../carousel/HomeCarousel';
import { EventListSkeleton } from '../list/EventListSkeleton';
import { EventsList } from '../list/EventsList';
import { isEqualListShape } from '../list/list-shape';
import { useMainPageFetchData } from './data';
import {
  selectUpcomingEvents,
  selectUpcomingEventsAreOutdated,
  selectUpcomingEventsCurrentAt,
  selectUpcomingEventsError,
  selectUpcomingEventsLoading,
} from './data/selectors';
import { EventTableHeader, EventTableHeaderSkeleton } from './EventTableHeader';
import { fastGamesSlot } from './fast-games-slot';
import { HomeHeader } from './header/HomeHeader';
import { IHomeHeaderVMTid } from './header/home-header-vm';
import { SearchButton } from './header/SearchButton';

const HomeListHeader = observer(() => {
  const isLoading = useAppSelector(selectUpcomingEventsLoading);
  const FastGames = fastGamesSlot.content;
  return (
    <>
      <View style={{ height: useInject(IHomeHeaderVMTid).height }} />
      <SearchButton />
      <PartBoundary>
        <HomeCarousel />
      </PartBoundary>
      <PartBoundary>
        <FastGames isLoading={isLoading} />
      </PartBoundary>
      {isLoading ? <EventTableHeaderSkeleton /> : <EventTableHeader />}
    </>
  );
});

/**
 * Shown while the home page has no events: a placeholder while they load, otherwise a message that loading failed or
 * that there are none.
 */
const NoTopEvents = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const isLoading = useAppSelector(selectUpcomingEventsLoading);
  const hasFailed = useAppSelector((state) => !!selectUpcomingEventsError(state));
  if (isLoading) return <EventListSkeleton template={[1, 1, 2, 1, 1, 1]} />;
  return (
    <View style={styles.empty}>
      {hasFailed ? <FailedComponent /> : <NoDataComponent icon="Top" title={get('events not found')} />}
    </View>
  );
});

/** The number of events that are visible on a phone when the page opens. */
const VISIBLE_EVENTS = 5;

/**
 * Returns only the visible events at first, and all events after these have been painted. So the first odds appear
 * sooner.
 */
const useVisibleFirst = (events: readonly Event[]) => {
  const hasEvents = events.length > 0;
  const [arePainted, setArePainted] = useState(false);
  useEffect(() => {
    if (hasEvents) void nextPaint().then(() => setArePainted(true));
  }, [hasEvents]);
  return useMemo(() => (arePainted ? events : events.slice(0, VISIBLE_EVENTS)), [arePainted, events]);
};

const header = <HomeListHeader />;
const empty = <NoTopEvents />;

/** The scrollable part of the home page. Most of it is a list of matches that the bookmaker has chosen. */
const HomeTable = () => {
  const { eventCardData, onPressCell } = useEventCardProps(EPageEvent.MainPageEvent);
  const events = useAppSelector(selectUpcomingEvents, isEqualListShape);
  useFetchBroadcastAvailability(events);
  return (
    <EventsList
      data={useSectionListEvents(useVisibleFirst(events), true)}
      eventCardData={eventCardData}
      onPressCell={onPressCell}
      isHomePage
      listHeader={header}
      listEmptyComponent={empty}
    />
  );
};

const table = <HomeTable />;

const HomeOdds = () => (
  <OddsPage
    currentAt={useAppSelector(selectUpcomingEventsCurrentAt)}
    hasFailed={useAppSelector(selectUpcomingEventsAreOutdated)}
  >
    {table}
  </OddsPage>
);

const Home = memo(() => (
  <>
    <HomeHeader />
    <View style={styles.fill} testID="home_screen">
      <HomeOdds />
    </View>
  </>
));

export const HomeScreen = () => {
  useMainPageFetchData();
  return <Home />;
};

const styles = StyleSheet.create({ fill: { flex: 1 }, empty: { height: 200 } });
