import { useLayoutEffect, useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { EndlessMotionProps } from './types';

/**
 * Repeats a movement endlessly, at constant speed. The system moves the view, without running JavaScript or laying out
 * the app. `react-native-reanimated` would lay out the whole app again for each step.
 */
export const EndlessMotion = ({ property, from, to, duration, style, children }: EndlessMotionProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  // Don't use `useEffect`: while a screen is hidden, React only cleans up layout effects, and the motion would go on.
  useLayoutEffect(() => {
    const motion = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    motion.start();
    // Don't call `stop`: all later cycles would begin where this one has stopped.
    return () => motion.reset();
  }, [progress, duration]);

  const value = useMemo(
    () => progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] as string[] }),
    [progress, from, to],
  );
  return (
    <Animated.View style={[style, { transform: [{ [property]: value }] } as object]}>
      {children}
    </Animated.View>
  );
};
