import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';

/**
 * The height of a part, for animated styles; none before it is laid out. Nothing is drawn anew for it. The part itself
 * must not fold, or each step of the folding would measure it again.
 * A later height comes gradually: it moves the odds below, perhaps from under a finger.
 */
export const useMeasuredHeight = () => {
  const height = useSharedValue<number | undefined>(undefined);
  const isMeasured = useRef(false);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    height.value = isMeasured.current ? withTiming(layout.height, defaultTiming) : layout.height;
    isMeasured.current = true;
  };
  return { height, onLayout };
};
