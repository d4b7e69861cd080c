import { useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, useAnimatedReaction, useSharedValue, withDecay } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropClickOfDrag } from '@/platform/drag-end';
import { onStoppingTap } from '@/platform/stopping-tap';
import { onWheel } from '@/platform/wheel';
import type { PageScroller } from '../outcomes/list-frame';

/** In frames. The list follows the glide one or two later; farther behind, it has come to its end. */
const LONGEST_LAG = 6;

/** In points a frame. What glides more slowly stands still to the eye, and a tap means what it hits. */
const SLOWEST_GLIDE = 0.5;

/** In milliseconds. A browser still tells the speed from before when a finger or a mouse rests, and is lifted then. */
const REST = 100;

/** The header lies over what scrolls: a drag or a wheel that begins on it goes on below. */
export const useHeaderDrag = ({ offset, goal, list }: PageScroller, isEnabled: boolean) => {
  const origin = useSharedValue(0);
  const isGliding = useRef(false);
  const pace = useSharedValue(0);
  const movedAt = useSharedValue(0);
  useAnimatedReaction(
    // The glide goes on past the top, where the list ends.
    () => Math.max(0, goal.value),
    (place, before) => {
      pace.value = Math.abs(place - (before ?? place));
    },
  );

  return useMemo(() => {
    const setGliding = (isOn: boolean) => {
      isGliding.current = isOn;
    };
    const stop = () => {
      cancelAnimation(goal);
      // Others still ask what this touch has found.
      setTimeout(setGliding, 0, false);
    };
    const isMoving = () =>
      isGliding.current &&
      pace.value > SLOWEST_GLIDE &&
      Math.abs(goal.value - offset.value) < LONGEST_LAG * pace.value;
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
        movedAt.value = Date.now();
      })
      .onEnd(({ velocityY }) => {
        scheduleOnRN(dropClickOfDrag);
        scheduleOnRN(setGliding, true);
        const velocity = Date.now() - movedAt.value < REST ? -velocityY : 0;
        goal.value = withDecay({ velocity }, (hasFinished) => {
          if (hasFinished) scheduleOnRN(setGliding, false);
        });
      });
    return {
      drag,
      stop,
      stoppingTap: onStoppingTap(isMoving),
      wheel: isEnabled
        ? onWheel((distance) => list.current?.scrollTo(Math.max(0, offset.value + distance)))
        : undefined,
    };
  }, [isEnabled, origin, pace, movedAt, goal, offset, list]);
};
