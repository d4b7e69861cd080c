import { observer } from 'mobx-react-lite';
import { memo, type ReactElement, useCallback, useMemo } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { toIdsArray } from '@/core/store';
import type { EventsSection } from '@/sports-data/grouping/useSectionListEvents';
import type { HotMarketCell } from '@/sports-data/vocabulary';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { WindowedList } from '@/ui/windowed-list';
import { EventCard } from '../cards/EventCard';

interface TitleRow {
  title: string;
  key: string;
}

/** The title of a section, or the id of an event. */
type Row = TitleRow | number;

const isTitle = (row: Row): row is TitleRow => typeof row === 'object';

export const getRowKey = (row: Row) => (isTitle(row) ? row.key : String(row));

const getRowType = (row: Row) => (isTitle(row) ? 'title' : 'event');

/**
 * Converts sections to rows. An event that occurs in two sections is only shown in the first of them. This happens when
 * an upcoming event has just become live.
 */
export const toRows = (sections: readonly EventsSection[]): Row[] => {
  const shown = new Set<number>();
  const timesByTitle: Record<string, number> = {};
  return sections.flatMap(({ title, data }): Row[] => {
    const ids = toIdsArray(data).filter((id) => !shown.has(id) && shown.add(id));
    if (ids.length === 0) return [];
    const time = (timesByTitle[title] ?? 0) + 1;
    timesByTitle[title] = time;
    return [{ title, key: `${title} ${time}` }, ...ids];
  });
};

const SectionTitle = observer(({ title }: { title: string }) => (
  <TextComponent
    text={title}
    size="s12"
    weightType="normal"
    height="s"
    position="left"
    color={useTokenSubTheme().Content.Light}
    numberOfLines={1}
    style={styles.sectionTitle}
  />
));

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

const styles = StyleSheet.create({
  row: { paddingBottom: 4 },
  sectionTitle: { paddingTop: 8, paddingHorizontal: 12 },
});
