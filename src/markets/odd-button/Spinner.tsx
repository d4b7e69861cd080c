import { useEffect, useState } from 'react';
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

/** In milliseconds. A spinner that is gone at once only flickers. */
const PATIENCE = 300;

/** Whether something waits so long that a spinner may take its place. */
export const useIsSlow = (isWaiting: boolean) => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsSlow(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isWaiting]);
  return isSlow;
};
