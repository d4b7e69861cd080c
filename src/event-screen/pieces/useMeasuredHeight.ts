import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';

/**
 * Measures the height of a component for animated styles, without a re-render. The height is undefined until the first
 * measurement. Don't measure a component that collapses, because each step of the animation would cause a measurement.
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
