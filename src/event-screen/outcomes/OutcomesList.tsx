import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { outOfReach } from '@/platform/out-of-reach';
import { useScrollRef } from '@/ui/blocks';
import { defaultTiming } from '@/ui/theme/motion';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import { useTransitionContext } from '../collapse/transition';
import { getRowKey, getRowType, type OutcomesRow } from './rows';

const List = Animated.createAnimatedComponent(FlashList<OutcomesRow>);

export interface ListFrame {
  /** How much of the list lies under the header at rest. */
  top: SharedValue<number>;
  /** Something else is shown in the list's place. It keeps its own for when that is over. */
  isCovered: boolean;
}

/** Keeps the beginning of what is below it out from under the header. Nothing is drawn anew when that grows. */
export const HeaderSpace = ({ height }: { height: SharedValue<number> }) => (
  <Animated.View style={useAnimatedStyle(() => ({ height: height.value + 8 }))} />
);

/** Writes how far it has scrolled into the page's transition, which goes back to 0 while the list isn't seen. */
const useTransitionWriter = (isCovered: boolean) => {
  const { transition } = useTransitionContext();
  const offset = useSharedValue(0);

  useEffect(() => {
    if (isCovered) return;
    transition.value = withTiming(offset.value, defaultTiming);
    return () => {
      // From farther down the header would stay folded at first.
      transition.value = Math.min(transition.value, EVENT_STATISTIC_INTERPOLATES);
      transition.value = withTiming(0, defaultTiming);
    };
  }, [isCovered, transition, offset]);

  return useAnimatedScrollHandler(
    ({ contentOffset: { y } }) => {
      offset.value = y;
      if (!isCovered) transition.value = y;
    },
    [isCovered],
  );
};

interface OutcomesListProps extends ListFrame {
  rows: OutcomesRow[];
  renderItem: ListRenderItem<OutcomesRow>;
  /** Markets that come and go above those in sight don't move them. */
  keepsPlace: boolean;
}

export const OutcomesList = ({ rows, renderItem, keepsPlace, top, isCovered }: OutcomesListProps) => {
  const list = useScrollRef<FlashListRef<OutcomesRow>>(true);
  const onScroll = useTransitionWriter(isCovered);
  const [height, setHeight] = useState(0);
  return (
    <View
      style={styles.fill}
      {...outOfReach(isCovered)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <List
        ref={list}
        data={rows}
        renderItem={renderItem}
        keyExtractor={getRowKey}
        getItemType={getRowType}
        maintainVisibleContentPosition={{ disabled: !keepsPlace }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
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
