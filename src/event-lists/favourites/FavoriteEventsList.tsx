import { createSelector } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { isEqualListShape } from '@/event-lists/equality/lists';
import { selectActiveFavouriteEvents } from '@/sports-data/favourites/selectors';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { useEventCardProps } from '../cards/useEventCardProps';
import { EventsList } from '../list/EventsList';
import { ListHeader } from '../list/ListHeader';
import { TableBetsColumnsTabs } from '../market-tabs/TableBetsColumnsTabs';

/** Returns the start time. Events without one are sorted last. */
const getStart = ({ eventDate }: Event) => Date.parse(eventDate) || Number.MAX_VALUE;

const selectByStart = createSelector([selectActiveFavouriteEvents], (events) =>
  [...events].sort((first, second) => getStart(first) - getStart(second)),
);

/** The favourite events of one sport, sorted by start time. */
export const FavoriteEventsList = ({ sportId }: { sportId: number }) => {
  const favourites = useAppSelector(selectByStart, isEqualListShape);
  const events = useMemo(
    () => favourites.filter(({ tournament }) => tournament.sportId === sportId),
    [favourites, sportId],
  );
  const sections = useSectionListEvents(events, true);
  const { eventCardData, onPressCell } = useEventCardProps(EPageEvent.SportPageFavoriteEvents);
  return (
    <>
      <ListHeader>
        <TableBetsColumnsTabs owner={EPageEvent.SportPageFavoriteEvents} sportId={sportId} />
      </ListHeader>
      <EventsList data={sections} eventCardData={eventCardData} onPressCell={onPressCell} isHomePage />
    </>
  );
};
