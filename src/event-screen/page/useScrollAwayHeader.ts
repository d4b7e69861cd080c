import { useMemo } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';

/**
 * If the window is lower than this, the header scrolls away instead of collapsing. A collapsed header would leave too
 * little room for the odds.
 */
const MIN_HEIGHT_WITH_HEADER = 480;

/**
 * The collapsed header of an event's page is at least this high, without the status bar. Its exact height depends on
 * its content, such as the score or a video.
 */
const FOLDED_HEIGHT = 216;

/**
 * In low windows, the header scrolls away with the list of markets, except for the row of market groups. In other
 * windows, the header collapses, depending on the scroll position in `headerTransition`.
 */
export const useScrollAwayHeader = (transition: SharedValue<number>, openHeight: SharedValue<number>) => {
  const leaves = useWindowDimensions().height < MIN_HEIGHT_WITH_HEADER;
  const { insets } = useInject(ILayoutServiceTid);
  const never = useSharedValue(0);
  const headerTransition = useMemo(
    () => ({ transition: leaves ? never : transition }),
    [leaves, never, transition],
  );
  const groupsHeight = useSharedValue(0);
  const left = useDerivedValue(() =>
    leaves ? Math.min(transition.value, Math.max(0, openHeight.value - groupsHeight.value)) : 0,
  );
  const leavingStyle = useAnimatedStyle(() => ({ marginTop: -left.value }));
  const measureGroups = ({ nativeEvent }: LayoutChangeEvent) => {
    // Measure the row of market groups only while the list of markets is at the top, because the row gets a divider
    // when the list scrolls.
    if (transition.value === 0) groupsHeight.value = nativeEvent.layout.height;
  };
  return {
    left,
    leavingStyle,
    headerTransition,
    measureGroups,
    foldedTop: leaves ? 0 : insets.top + FOLDED_HEIGHT,
  };
};
