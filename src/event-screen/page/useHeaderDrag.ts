import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withDecay } from 'react-native-reanimated';
import { onWheel } from '@/platform/wheel';
import type { PageScroller } from '../outcomes/list-frame';

/** The header lies over what scrolls: a drag or a wheel that begins on it goes on below. */
export const useHeaderDrag = ({ offset, goal, list }: PageScroller, isEnabled: boolean) => {
  const origin = useSharedValue(0);

  return useMemo(() => {
    const stop = () => cancelAnimation(goal);
    const drag = Gesture.Pan()
      .enabled(isEnabled)
      // Anything flatter scrolls a row of the header.
      .activeOffsetY([-10, 10])
      .failOffsetX([-10, 10])
      .onStart(() => {
        origin.value = offset.value;
      })
      .onUpdate(({ translationY }) => {
        goal.value = origin.value - translationY;
      })
      .onEnd(({ velocityY }) => {
        goal.value = withDecay({ velocity: -velocityY });
      });
    return {
      drag,
      stop,
      wheel: isEnabled
        ? onWheel((distance) => list.current?.scrollTo(Math.max(0, offset.value + distance)))
        : undefined,
    };
  }, [isEnabled, origin, goal, offset, list]);
};
