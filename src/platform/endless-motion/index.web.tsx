import Animated from 'react-native-reanimated';
import type { EndlessMotionProps } from './types';

export const EndlessMotion = ({ property, from, to, duration, style, children }: EndlessMotionProps) => (
  <Animated.View
    style={[
      style,
      {
        animationName: {
          from: { transform: [{ [property]: from }] },
          to: { transform: [{ [property]: to }] },
        },
        animationDuration: duration,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
      } as object,
    ]}
  >
    {children}
  </Animated.View>
);
