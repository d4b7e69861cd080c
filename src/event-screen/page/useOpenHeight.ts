import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { type SharedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { defaultTiming } from '@/ui/theme/motion';

/**
 * How high the part that lies over the list is when nothing of it is folded. It is known before the first drawing after
 * `isMeasured`, so that the markets are in their place from the beginning.
 */
export const useOpenHeight = (transition: SharedValue<number>) => {
  const top = useRef<View>(null);
  const openHeight = useSharedValue(0);
  const [isMeasured, setIsMeasured] = useState(false);
  const wasMeasured = useRef(false);
  useLayoutEffect(() => {
    // A screen that was frozen runs this again, with the header as it is folded then.
    if (wasMeasured.current) return;
    wasMeasured.current = true;
    openHeight.value = top.current?.offsetHeight ?? 0;
    setIsMeasured(true);
  }, [openHeight]);

  const settle = (height: number) => {
    'worklet';
    const { value: offset } = transition;
    // What is folded has lost less than the offset: markets any lower have a gap above them.
    const highest = height + offset;
    if (highest < openHeight.value) {
      // Heights come late: while the header unfolds, a lower one isn't the last.
      openHeight.value = withDelay(100, withTiming(highest, defaultTiming));
    } else {
      openHeight.value = offset === 0 ? height : openHeight.value;
    }
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) => scheduleOnUI(settle, nativeEvent.layout.height);
  return { top, openHeight, isMeasured, measure };
};
