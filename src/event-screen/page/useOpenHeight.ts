import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { type SharedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { defaultTiming } from '@/ui/theme/motion';

/**
 * Measures the height of the expanded header. Don't render the markets before `isMeasured` is true, because they would
 * first appear in the wrong place.
 */
export const useOpenHeight = (transition: SharedValue<number>) => {
  const top = useRef<View>(null);
  const openHeight = useSharedValue(0);
  const [isMeasured, setIsMeasured] = useState(false);
  const wasMeasured = useRef(false);
  useLayoutEffect(() => {
    // Measure the header's height only once. When the user returns to this screen, the header may be collapsed.
    if (wasMeasured.current) return;
    wasMeasured.current = true;
    openHeight.value = top.current?.offsetHeight ?? 0;
    setIsMeasured(true);
  }, [openHeight]);

  const settle = (height: number) => {
    'worklet';
    const { value: offset } = transition;
    // The greatest possible height of the expanded header: when the list of markets has scrolled by `offset`, the
    // header has shrunk by at most `offset`.
    const highest = height + offset;
    if (highest < openHeight.value) {
      // While the header expands, its measured height may be a few frames old, and therefore too small. So reduce
      // `openHeight` only if no greater height is measured within 100 ms.
      openHeight.value = withDelay(100, withTiming(highest, defaultTiming));
    } else {
      openHeight.value = offset === 0 ? height : openHeight.value;
    }
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) => scheduleOnUI(settle, nativeEvent.layout.height);
  return { top, openHeight, isMeasured, measure };
};
