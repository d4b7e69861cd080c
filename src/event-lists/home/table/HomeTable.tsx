import { useEffect, useMemo, useState } from 'react';
import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { isEqualListShape } from '@/event-lists/equality/lists';
import { nextPaint } from '@/platform/event-loop';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { useEventCardProps } from '../../cards/useEventCardProps';
import { EventsList } from '../../list/EventsList';
import { selectUpcomingEvents } from '../data/selectors';
import { HomeListHeader } from './HomeListHeader';
import { NoTopEvents } from './NoTopEvents';

const header = <HomeListHeader />;
const empty = <NoTopEvents />;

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

/** The scrollable part of the home page. Most of it is a list of matches that the bookmaker has chosen. */
export const HomeTable = () => {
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
