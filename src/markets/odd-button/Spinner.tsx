import { useEffect, useState } from 'react';
import Animated from 'react-native-reanimated';
import { Icon } from '@/ui/icon';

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

const SPINNER_DELAY_MS = 300;

/** Becomes true after a short delay, so that a spinner doesn't flicker when the wait is short. */
export const useIsSlow = (isWaiting: boolean) => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isWaiting]);
  return isSlow;
};
