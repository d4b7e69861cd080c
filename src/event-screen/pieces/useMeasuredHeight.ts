import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';

/**
 * Measures the height of a component for animated styles, without re-rendering. Undefined until the component is laid
 * out. The component itself must not collapse, or it would be measured again at each step. Later changes are animated,
 * because they move the odds below.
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
