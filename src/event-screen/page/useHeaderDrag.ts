import { useCallback, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, useAnimatedReaction, useSharedValue, withDecay } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { onWheel } from '@/platform/wheel';
import type { PageScroller } from '../outcomes/list-frame';

/** The header lies over what scrolls: a drag or a wheel that begins on it goes on below. */
export const useHeaderDrag = ({ offset, list }: PageScroller, isEnabled: boolean) => {
  const origin = useSharedValue(0);
  const glide = useSharedValue(0);
  const scrollTo = useCallback((place: number) => list.current?.scrollTo(Math.max(0, place)), [list]);

  useAnimatedReaction(
    () => glide.value,
    (place, before) => {
      if (before !== null && place !== before) scheduleOnRN(scrollTo, place);
    },
  );

  return useMemo(() => {
    const stop = () => cancelAnimation(glide);
    const drag = Gesture.Pan()
      .enabled(isEnabled)
      // Anything flatter scrolls a row of the header.
      .activeOffsetY([-10, 10])
      .failOffsetX([-10, 10])
      .onStart(() => {
        origin.value = offset.value;
      })
      .onUpdate(({ translationY }) => {
        glide.value = origin.value - translationY;
      })
      .onEnd(({ velocityY }) => {
        glide.value = withDecay({ velocity: -velocityY });
      });
    return {
      drag,
      stop,
      wheel: isEnabled ? onWheel((distance) => scrollTo(offset.value + distance)) : undefined,
    };
  }, [isEnabled, origin, glide, offset, scrollTo]);
};
