import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useTokenSubTheme } from '@/ui/theme';

const CYCLE_TIMING = { duration: 750, easing: Easing.linear };
const DELAY_BETWEEN_DOTS = 250;

const Dot = ({ index, color }: { index: number; color: string }) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withDelay(index * DELAY_BETWEEN_DOTS, withRepeat(withTiming(1, CYCLE_TIMING), -1));
    return () => cancelAnimation(progress);
  }, [progress, index]);

  const moving = useAnimatedStyle(() => ({
    opacity: 1 - 0.75 * progress.value,
    transform: [{ translateY: 2 * progress.value }],
  }));
  return <Animated.View style={[styles.dot, { backgroundColor: color }, moving]} />;
};

export const Loading = observer(() => {
  const color = useTokenSubTheme().Content.Inverse;
  return (
    <View style={styles.row}>
      <Dot index={0} color={color} />
      <Dot index={1} color={color} />
      <Dot index={2} color={color} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  dot: { width: 4, height: 4, borderRadius: 2 },
});
