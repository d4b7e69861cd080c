import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { uprightDragsOnly } from '@/platform/touch-action';
import { useScrollRef } from '@/ui/blocks';

interface WindowedListProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  /** Stays the same function while rows of the same items look the same. */
  renderItem: (row: { item: Item }) => ReactElement;
  /** Rows of one type are drawn alike. */
  getItemType?: (item: Item) => string;
  header?: ReactElement;
  /** Fills the list while there are no items. */
  empty?: ReactElement;
  /** Answers a pull. */
  refresh?: () => void;
  contentContainerStyle?: FlashListProps<Item>['contentContainerStyle'];
}

/**
 * The first row of every list. While items come and go, the uppermost row in sight keeps its place: without this one,
 * an item that joins at the top would push the header out of sight.
 */
const TOP = { key: 'top' };
type Top = typeof TOP;
const isTop = (item: unknown): item is Top => item === TOP;

/** As many rows as fill a screen, at once. Two by two, as is the default, each step measures them all again. */
const FIRST_DRAWING = { initialDrawBatchSize: 12 };

/**
 * A long list, of which only what is in sight and near it is drawn. The rows that leave are used again for others, so
 * a row keeps nothing of its own. A second press on the screen's tab scrolls it to the top.
 */
export function WindowedList<Item>({
  data,
  keyExtractor,
  renderItem,
  getItemType,
  header,
  empty,
  refresh,
  contentContainerStyle,
}: WindowedListProps<Item>) {
  const list = useScrollRef<FlashListRef<Item | Top>>(data.length > 0);
  const rows = useMemo(() => (data.length > 0 ? [TOP, ...data] : []), [data]);
  const renderRow = useCallback(
    ({ item }: { item: Item | Top }) => (isTop(item) ? <View style={styles.top} /> : renderItem({ item })),
    [renderItem],
  );
  return (
    <FlashList
      ref={list}
      overrideProps={FIRST_DRAWING}
      data={rows}
      keyExtractor={(item) => (isTop(item) ? item.key : keyExtractor(item))}
      getItemType={(item) => (isTop(item) ? item.key : getItemType?.(item))}
      renderItem={renderRow}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      refreshing={false}
      onRefresh={refresh}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Lists stand on pages that are swiped sideways.
  content: { flexGrow: 1, ...uprightDragsOnly },
  top: { height: 4 },
});
