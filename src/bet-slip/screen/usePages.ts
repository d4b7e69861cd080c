import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreClickAfterDrag } from '@/platform/click-after-drag';
import { defaultTiming } from '@/ui/theme/motion';

/** Swipes that are faster than this, in points per second, turn the page even if they are short. */
const FLICK_SPEED = 500;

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
    // Move the bet slip to another page only after a drag of 15 points. An outcome's card reacts to shorter drags,
    // which reveal its delete button.
    .activeOffsetX([-15, 15])
    .failOffsetY([-10, 10])
    .onStart(() => {
      origin.value = Math.round(position.value);
      scheduleOnRN(setIsDragged, true);
    })
    .onUpdate(({ translationX }) => {
      position.value = Math.min(count - 1, Math.max(0, origin.value - translationX / width));
    })
    // When a drag ends or is interrupted, move the bet slip fully to one of its pages, so that it never stops halfway
    // between two.
    .onEnd(({ velocityX }) => {
      scheduleOnRN(ignoreClickAfterDrag);
      const isFlicked = Math.abs(velocityX) > FLICK_SPEED;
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
