import { useAppSelector } from '@/core/store';
import { useFetchBroadcastAvailability } from '@/sports-data/broadcasts/useFetchBroadcastAvailability';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { isEqualListShape } from '@/sports-data/redraw-rules/list-shape';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { useEventCardProps } from '../../cards/useEventCardProps';
import { EventsList } from '../../list/EventsList';
import { selectUpcomingEvents } from '../../main-page/selectors';
import { HomeListHeader } from './HomeListHeader';
import { NoTopEvents } from './NoTopEvents';

const header = <HomeListHeader />;
const empty = <NoTopEvents />;

/** All of the page but its top bar: the top events of a sport, and above them what else Home has. */
export const HomeTable = () => {
  const { eventCardData, onPressCell } = useEventCardProps(EPageEvent.MainPageEvent);
  const events = useAppSelector(selectUpcomingEvents, isEqualListShape);
  useFetchBroadcastAvailability(events);
  return (
    <EventsList
      data={useSectionListEvents(events, true)}
      eventCardData={eventCardData}
      onPressCell={onPressCell}
      isHomePage
      listHeader={header}
      listEmptyComponent={empty}
    />
  );
};
