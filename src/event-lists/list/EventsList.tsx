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
  /** The outcomes whose odds each event shows, such as W1, X and W2. */
  eventCardData: readonly HotMarketCell[];
  onPressCell: (eventId: number, isLive: boolean) => void;
  isLiveEvents?: boolean;
  /** True if the start time of an upcoming event includes the day, as on the home page. */
  isHomePage?: boolean;
  /** Loads the events again when the user pulls the list down. */
  refresh?: () => void;
  listHeader?: ReactElement;
  listEmptyComponent?: ReactElement;
  /** @kept Not used by this app, but by other apps that share this code and have a header that reacts to scrolling. */
  onScroll?: ScrollViewProps['onScroll'];
}

const getRowType = (row: Row) => (isTitle(row) ? 'title' : 'event');

/**
 * Events grouped under titles. Cards select their own data, so the list only re-renders when events are added, removed
 * or sorted.
 */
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
