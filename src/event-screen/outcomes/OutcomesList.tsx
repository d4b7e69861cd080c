import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { type RefObject, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { focusInLowerHalf } from '@/platform/focus-place';
import { outOfReach } from '@/platform/out-of-reach';
import { OrderedRow } from '@/platform/reading-order';
import { useScrollRef } from '@/ui/blocks';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import type { ListFrame } from './list-frame';
import { getRowKey, getRowType, type OutcomesRow } from './rows';
import { useListPlace } from './useListPlace';

const List = Animated.createAnimatedComponent(FlashList<OutcomesRow>);

const SCROLLING = { style: focusInLowerHalf };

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
  const { scroller, top } = frame;
  useImperativeHandle(scroller.list, () => ({
    scrollTo: (offset) => list.current?.scrollToOffset({ offset, animated: false }),
  }));
  useGoal(scroller.goal, list);
  const onScroll = useListPlace(frame, groupId);
  const [height, setHeight] = useState(0);
  return (
    <View
      style={styles.fill}
      {...outOfReach(isCovered)}
      {...stoppingTap}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <List
        ref={list}
        data={rows}
        renderItem={renderItem}
        CellRendererComponent={OrderedRow}
        overrideProps={SCROLLING}
        keyExtractor={getRowKey}
        getItemType={getRowType}
        maintainVisibleContentPosition={{ disabled: !keepsPlace }}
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
