import { useMemo } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';

/** In points. A folded header would leave hardly an odd in lower windows. */
const LOWEST_WITH_HEADER = 480;

/** In points, below the phone's status bar: that of the lowest one, with a table of sets. */
const FOLDED_HEIGHT = 216;

/**
 * In a low window the header doesn't fold but scrolls away with the list, up to the row of groups. `headerTransition` is
 * what its pieces fold by.
 */
export const useLeavingHeader = (transition: SharedValue<number>, openHeight: SharedValue<number>) => {
  const leaves = useWindowDimensions().height < LOWEST_WITH_HEADER;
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
    // They get a divider as the list scrolls, which the open header doesn't have.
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
