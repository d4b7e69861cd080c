import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreClickAfterDrag } from '@/platform/click-after-drag';
import { getTouchTime } from '@/platform/touch-time';
import { defaultTiming } from '@/ui/theme/motion';

/** The page only follows the finger after this distance, in points. */
const DRAG_DISTANCE = 15;
/** Swipes that are faster than this, in points per second, turn the page even if they are short. */
const FLICK_SPEED = 500;
/**
 * If the finger rests for this long at the end of a swipe, the swipe doesn't count as fast. Browsers report the speed from
 * before the rest.
 */
const REST_MS = 100;

interface Pages {
  index: number;
  count: number;
  /** Whether the user can drag the bet slip to another page. The bet slip has one page for each bet type. */
  canTurn: boolean;
  /** Called when the user has swiped to another page. Must select the bet type of this page. */
  onTurn: (index: number) => void;
}

/**
 * Moves the bet slip to the page with this index, and lets the user swipe to the next or the previous page. The bet
 * slip has one page for each bet type.
 */
export const usePages = ({ index, count, canTurn, onTurn }: Pages) => {
  const { width } = useWindowDimensions();
  /** The index of the bet slip's visible page. For example, it is 0.5 halfway between the first two pages. */
  const position = useSharedValue(index);
  const origin = useSharedValue(index);
  const touchedX = useSharedValue(0);
  const movedAt = useSharedValue(0);
  const [restingIndex, setRestingIndex] = useState(index);
  const [isDragged, setIsDragged] = useState(false);

  const rest = (reached: number) => {
    setRestingIndex(reached);
    setIsDragged(false);
    if (reached !== index) onTurn(reached);
  };

  useEffect(() => {
    position.value = withTiming(index, defaultTiming, (hasFinished) => {
      if (hasFinished) scheduleOnRN(setRestingIndex, index);
    });
  }, [index, position]);

  const drag = Gesture.Pan()
    .enabled(canTurn && count > 1)
    // An outcome's card reacts to shorter drags, which reveal its delete button.
    .activeOffsetX([-DRAG_DISTANCE, DRAG_DISTANCE])
    .failOffsetY([-10, 10])
    .onBegin(({ absoluteX }) => {
      touchedX.value = absoluteX;
    })
    .onStart(() => {
      origin.value = Math.round(position.value);
      movedAt.value = getTouchTime();
      scheduleOnRN(setIsDragged, true);
    })
    .onUpdate(({ translationX }) => {
      position.value = Math.min(count - 1, Math.max(0, origin.value - translationX / width));
      movedAt.value = getTouchTime();
    })
    // When a drag ends or is interrupted, move the bet slip fully to one of its pages, so that it never stops halfway
    // between two.
    .onEnd(({ velocityX, absoluteX }) => {
      scheduleOnRN(ignoreClickAfterDrag);
      const hasRested = getTouchTime() - movedAt.value > REST_MS;
      // If the user drags the page to one side and quickly back, the finger ends about where it started. Don't open the
      // page on the other side then.
      const distance = Math.sign(velocityX) * (absoluteX - touchedX.value);
      const isFlicked = Math.abs(velocityX) > FLICK_SPEED && distance >= DRAG_DISTANCE && !hasRested;
      const goal = isFlicked ? origin.value - Math.sign(velocityX) : Math.round(position.value);
      const reached = Math.min(count - 1, Math.max(0, goal));
      position.value = withTiming(reached, defaultTiming, (hasFinished) => {
        if (hasFinished) scheduleOnRN(rest, reached);
      });
    });

  const ASPages = useAnimatedStyle(() => ({ transform: [{ translateX: -position.value * width }] }), [width]);

  /**
   * Returns whether to render a page of the bet slip. Hidden pages aren't rendered, because new odds would otherwise
   * re-render all pages.
   */
  const isVisible = (page: number) => isDragged || page === index || page === restingIndex;
  return { drag, ASPages, width, isVisible };
};
