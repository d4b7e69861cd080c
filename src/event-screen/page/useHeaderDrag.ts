import { useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, useAnimatedReaction, useSharedValue, withDecay } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreClickAfterDrag } from '@/platform/click-after-drag';
import { catchTapWhileMoving } from '@/platform/tap-while-moving';
import type { PageScroller } from '../outcomes/list-scroll';

/**
 * While the user drags the header, the list of markets normally follows one or two frames later. If it is more than
 * this number of frames behind, it has reached its end and stands still.
 */
const MAX_LAG_FRAMES = 6;

/**
 * Below this speed, in points per frame, the list of markets seems to stand still, so a tap presses an odd instead of
 * stopping the list.
 */
const MIN_VISIBLE_SPEED = 0.5;

/**
 * If the finger rests for this long at the end of a drag, the list of markets stops. Otherwise, it would continue to
 * scroll, because browsers report the speed from before the rest.
 */
const REST_MS = 100;

/** Scrolls the list of markets when the user drags the header, because the header covers the list. */
export const useHeaderDrag = ({ offset, goal }: PageScroller, isEnabled: boolean) => {
  const origin = useSharedValue(0);
  const isGliding = useRef(false);
  const pace = useSharedValue(0);
  const movedAt = useSharedValue(0);
  useAnimatedReaction(
    // `goal` is the position to which the list of markets should scroll. If it is negative, the list stops at 0.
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
      // Reset `isGliding` after all handlers of the current touch have run, because some of them check whether the list
      // of markets was moving.
      setTimeout(setGliding, 0, false);
    };
    const isMoving = () =>
      isGliding.current &&
      pace.value > MIN_VISIBLE_SPEED &&
      Math.abs(goal.value - offset.value) < MAX_LAG_FRAMES * pace.value;
    const drag = Gesture.Pan()
      .enabled(isEnabled)
      // Only react to vertical drags, because horizontal drags scroll the rows in the header.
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
        scheduleOnRN(ignoreClickAfterDrag);
        scheduleOnRN(setGliding, true);
        const velocity = Date.now() - movedAt.value < REST_MS ? -velocityY : 0;
        goal.value = withDecay({ velocity }, (hasFinished) => {
          if (hasFinished) scheduleOnRN(setGliding, false);
        });
      });
    return { drag, stop, stoppingTap: catchTapWhileMoving(isMoving) };
  }, [isEnabled, origin, pace, movedAt, goal, offset]);
};
