import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { OddsPage } from '@/sports-data/odds-age';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { useEventCardProps } from '../../cards/useEventCardProps';
import { EmptyComponent } from '../../list/EmptyComponent';
import { EventsList } from '../../list/EventsList';
import { ListHeader } from '../../list/ListHeader';
import { TableBetsColumnsTabs } from '../../market-tabs/TableBetsColumnsTabs';
import { selectFilterKey, selectLineHasFailed } from '../selectors';
import { useResetLineFilter } from '../useResetLineFilter';

interface LineTableProps {
  sportId?: number;
  events: readonly Event[];
  /** True until the tournament's events have loaded. */
  loading: boolean;
  /** When the last successful request for the odds was sent. */
  currentAt?: number;
  refresh: () => void;
}

/** The events of a tournament, grouped by day. */
export const LineTable = ({ sportId, events, loading, currentAt, refresh }: LineTableProps) => {
  const hasFailed = useAppSelector(selectLineHasFailed);
  const sections = useSectionListEvents(events);
  const { eventCardData, onPressCell } = useEventCardProps(EPageEvent.SportPageLineEvent);
  return (
    <OddsPage currentAt={currentAt} hasFailed={hasFailed && !loading}>
      <ListHeader>
        <TableBetsColumnsTabs owner={EPageEvent.SportPageLineEvent} sportId={sportId} />
      </ListHeader>
      <EventsList
        // Create the list again when the filters change, so that it starts at the top.
        key={useAppSelector(selectFilterKey)}
        data={sections}
        eventCardData={eventCardData}
        onPressCell={onPressCell}
        refresh={refresh}
        listEmptyComponent={
          <EmptyComponent loading={loading} hasFailed={hasFailed} reset={useResetLineFilter()} />
        }
      />
    </OddsPage>
  );
};
