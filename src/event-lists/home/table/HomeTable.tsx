import { useEffect, useMemo, useState } from 'react';
import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { nextPaint } from '@/platform/next-task';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { isEqualListShape } from '@/sports-data/redraw-rules/list-shape';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { useEventCardProps } from '../../cards/useEventCardProps';
import { EventsList } from '../../list/EventsList';
import { selectUpcomingEvents } from '../data/selectors';
import { HomeListHeader } from './HomeListHeader';
import { NoTopEvents } from './NoTopEvents';

const header = <HomeListHeader />;
const empty = <NoTopEvents />;

/** As many as a phone shows below the rest of the page. */
const IN_SIGHT = 5;

/** Those in sight are painted before the others are drawn. */
const useFirstInSight = (events: readonly Event[]) => {
  const hasEvents = events.length > 0;
  const [arePainted, setArePainted] = useState(false);
  useEffect(() => {
    if (hasEvents) void nextPaint().then(() => setArePainted(true));
  }, [hasEvents]);
  return useMemo(() => (arePainted ? events : events.slice(0, IN_SIGHT)), [arePainted, events]);
};

/** All of the page but its top bar: the top events of a sport, and above them what else Home has. */
export const HomeTable = () => {
  const { eventCardData, onPressCell } = useEventCardProps(EPageEvent.MainPageEvent);
  const events = useAppSelector(selectUpcomingEvents, isEqualListShape);
  useFetchBroadcastAvailability(events);
  return (
    <EventsList
      data={useSectionListEvents(useFirstInSight(events), true)}
      eventCardData={eventCardData}
      onPressCell={onPressCell}
      isHomePage
      listHeader={header}
      listEmptyComponent={empty}
    />
  );
};
