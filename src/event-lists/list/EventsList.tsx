import { memo, type ReactElement, useCallback, useMemo } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { EventsSection } from '@/sports-data/grouping/useSectionListEvents';
import type { HotMarketCell } from '@/sports-data/vocabulary';
import { WindowedList } from '@/ui/windowed-list';
import { EventCard } from '../cards/EventCard';
import { getRowKey, isTitle, type Row, toRows } from './rows';
import { SectionTitle } from './SectionTitle';

interface EventsListProps {
  data: readonly EventsSection[];
  /** The odds that are shown of each event. */
  eventCardData: readonly HotMarketCell[];
  onPressCell: (eventId: number, isLive: boolean) => void;
  /** Draws the taller cards of live events. */
  isLiveEvents?: boolean;
  /** Tells an event's day beside its time. */
  isHomePage?: boolean;
  /** Answers a pull. */
  refresh?: () => void;
  listHeader?: ReactElement;
  /** Fills the list while there are no events. */
  listEmptyComponent?: ReactElement;
  /** @kept */
  onScroll?: ScrollViewProps['onScroll'];
}

const getRowType = (row: Row) => (isTitle(row) ? 'title' : 'event');

/** Events under their titles. Its cards read what they show: the list changes only with the order of events. */
export const EventsList = memo(
  ({
    data,
    eventCardData,
    onPressCell,
    isLiveEvents = false,
    isHomePage = false,
    refresh,
    listHeader,
    listEmptyComponent,
    onScroll,
  }: EventsListProps) => {
    const rows = useMemo(() => toRows(data), [data]);
    const renderRow = useCallback(
      ({ item }: { item: Row }) => (
        <View style={styles.row}>
          {isTitle(item) ? (
            <SectionTitle title={item.title} />
          ) : (
            <EventCard
              eventId={item}
              currentCard={isLiveEvents ? 'EventCardLive' : 'EventCardCompact'}
              eventCardData={eventCardData}
              onPress={onPressCell}
              isHomePage={isHomePage}
            />
          )}
        </View>
      ),
      [isLiveEvents, eventCardData, onPressCell, isHomePage],
    );
    return (
      <WindowedList
        data={rows}
        keyExtractor={getRowKey}
        getItemType={getRowType}
        renderItem={renderRow}
        header={listHeader}
        empty={listEmptyComponent}
        refresh={refresh}
        onScroll={onScroll}
      />
    );
  },
);

const styles = StyleSheet.create({ row: { paddingBottom: 4 } });
