import Animated from 'react-native-reanimated';
import { Icon } from '@/ui/icon';

/** Stands for something that is on its way. */
export const Spinner = () => (
  <Animated.View style={turning}>
    <Icon name="Spinner" size={20} />
  </Animated.View>
);

const turning = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 2000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;
