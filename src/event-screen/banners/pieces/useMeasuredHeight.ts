import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/**
 * The height of a part, for animated styles; none before it is laid out. Nothing is drawn anew for it. The part itself
 * must not fold, or each step of the folding would measure it again.
 */
export const useMeasuredHeight = () => {
  const height = useSharedValue<number | undefined>(undefined);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    height.value = nativeEvent.layout.height;
  };
  return { height, onLayout };
};
