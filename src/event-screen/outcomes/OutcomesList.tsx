import { FlashList, type FlashListProps, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { type Ref, type RefObject, useEffect, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { focusInLowerHalf } from '@/platform/focus-place';
import { hideFromReaders } from '@/platform/hide-from-readers';
import { anchorBelow } from '@/platform/list-anchor';
import { OrderedRow } from '@/platform/reading-order';
import { useScrollRef } from '@/ui/blocks';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import type { ListFrame } from './list-frame';
import { getRowKey, getRowType, type OutcomesRow } from './rows';
import { useListPlace } from './useListPlace';

type ListProps = FlashListProps<OutcomesRow> & { ref?: Ref<FlashListRef<OutcomesRow>> };

/** Animated components hand a list of styles on, which this one can't read. */
const List = Animated.createAnimatedComponent(({ style, ...props }: ListProps) => (
  <FlashList {...props} style={StyleSheet.flatten(style)} />
));

/** Keeps the beginning of what is below it out from under the header. Nothing is drawn anew when that grows. */
export const HeaderSpace = ({ height }: { height: SharedValue<number> }) => (
  <Animated.View style={useAnimatedStyle(() => ({ height: height.value + 8 }))} />
);

/** Scrolls the list to where a finger outside it would have it. */
const useGoal = (goal: SharedValue<number>, list: RefObject<FlashListRef<OutcomesRow> | null>) => {
  const view = useAnimatedRef<FlashListRef<OutcomesRow>>();
  useLayoutEffect(() => {
    if (list.current) view(list.current);
  }, [list, view]);
  useAnimatedReaction(
    () => goal.value,
    (place, before) => {
      if (before !== null && place !== before) scrollTo(view, 0, Math.max(0, place), false);
    },
  );
};

/** In milliseconds. By then the rows of another group are drawn and measured. */
const SETTLING = 300;

/** Until then a row that the list holds would draw it away from its beginning. */
const useIsSettled = (groupId?: number) => {
  const [settled, setSettled] = useState(groupId);
  useEffect(() => {
    const timer = setTimeout(setSettled, SETTLING, groupId);
    return () => clearTimeout(timer);
  }, [groupId]);
  return settled === groupId;
};

interface OutcomesListProps extends ListFrame {
  rows: OutcomesRow[];
  renderItem: ListRenderItem<OutcomesRow>;
  /** Markets that come and go above those in sight don't move them. */
  keepsPlace: boolean;
  /** Other rows under another group begin right below the header, folded as it is. */
  groupId?: number;
}

export const OutcomesList = ({
  rows,
  renderItem,
  keepsPlace,
  groupId,
  isCovered,
  stoppingTap,
  ...frame
}: OutcomesListProps) => {
  const list = useScrollRef<FlashListRef<OutcomesRow>>(true);
  const { scroller, top, foldedTop } = frame;
  useImperativeHandle(scroller.list, () => ({
    scrollTo: (offset) => list.current?.scrollToOffset({ offset, animated: false }),
  }));
  useGoal(scroller.goal, list);
  const onScroll = useListPlace(frame, groupId);
  const [height, setHeight] = useState(0);
  const isSettled = useIsSettled(groupId);
  const anchor = anchorBelow(foldedTop);
  return (
    <View
      style={styles.fill}
      {...hideFromReaders(isCovered)}
      {...stoppingTap}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <List
        ref={list}
        data={rows}
        renderItem={renderItem}
        CellRendererComponent={OrderedRow}
        style={anchor.list}
        overrideProps={{ style: [focusInLowerHalf, anchor.scroller] }}
        // The list would look for the row that it holds among those of another group, and go there.
        keyExtractor={(row) => `${groupId} ${getRowKey(row)}`}
        getItemType={getRowType}
        maintainVisibleContentPosition={{ disabled: !keepsPlace || !isSettled }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={<HeaderSpace height={top} />}
        contentContainerStyle={{
          paddingBottom: 8,
          // The header can be folded over a few markets, too.
          minHeight: height + EVENT_STATISTIC_INTERPOLATES,
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
