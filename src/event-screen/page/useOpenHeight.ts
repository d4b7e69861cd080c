import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { type SharedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { defaultTiming } from '@/ui/theme/motion';

/**
 * Measures the height of the expanded header. It is known as soon as `isMeasured` is true, so the markets are in the
 * right position from the start.
 */
export const useOpenHeight = (transition: SharedValue<number>) => {
  const top = useRef<View>(null);
  const openHeight = useSharedValue(0);
  const [isMeasured, setIsMeasured] = useState(false);
  const wasMeasured = useRef(false);
  useLayoutEffect(() => {
    // Don't measure again when a hidden screen becomes visible again, because its header may be collapsed.
    if (wasMeasured.current) return;
    wasMeasured.current = true;
    openHeight.value = top.current?.offsetHeight ?? 0;
    setIsMeasured(true);
  }, [openHeight]);

  const settle = (height: number) => {
    'worklet';
    const { value: offset } = transition;
    // The header never shrinks faster than the list of markets scrolls, so the expanded header can't be higher than
    // this. A larger value would leave a gap above the markets.
    const highest = height + offset;
    if (highest < openHeight.value) {
      // Wait a moment, because while the header expands, measured heights arrive late and are followed by larger ones.
      openHeight.value = withDelay(100, withTiming(highest, defaultTiming));
    } else {
      openHeight.value = offset === 0 ? height : openHeight.value;
    }
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) => scheduleOnUI(settle, nativeEvent.layout.height);
  return { top, openHeight, isMeasured, measure };
};
