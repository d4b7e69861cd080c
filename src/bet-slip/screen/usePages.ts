import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropClickOfDrag } from '@/platform/drag-end';
import { defaultTiming } from '@/ui/theme/motion';

/** A quicker finger turns the page however short its way was, in points a second. */
const FLICK = 500;

interface Pages {
  /** The page to show. */
  index: number;
  count: number;
  /** While it can't, no drag begins. */
  canTurn: boolean;
  /** The user's own drag has brought another page. */
  onTurn: (index: number) => void;
}

/** Moves a row of pages: to the one that is asked for, and with the finger to a neighbour. */
export const usePages = ({ index, count, canTurn, onTurn }: Pages) => {
  const { width } = useWindowDimensions();
  /** In pages. */
  const place = useSharedValue(index);
  const origin = useSharedValue(index);
  const [restingIndex, setRestingIndex] = useState(index);
  const [isDragged, setIsDragged] = useState(false);

  const rest = (reached: number) => {
    setRestingIndex(reached);
    setIsDragged(false);
    if (reached !== index) onTurn(reached);
  };

  useEffect(() => {
    place.value = withTiming(index, defaultTiming, (hasFinished) => {
      if (hasFinished) scheduleOnRN(setRestingIndex, index);
    });
  }, [index, place]);

  const drag = Gesture.Pan()
    .enabled(canTurn && count > 1)
    // Later than a card, which takes what uncovers its bin.
    .activeOffsetX([-15, 15])
    .failOffsetY([-10, 10])
    .onStart(() => {
      origin.value = Math.round(place.value);
      scheduleOnRN(setIsDragged, true);
    })
    .onUpdate(({ translationX }) => {
      place.value = Math.min(count - 1, Math.max(0, origin.value - translationX / width));
    })
    // Of a cancelled gesture too.
    .onEnd(({ velocityX }) => {
      scheduleOnRN(dropClickOfDrag);
      const isFlicked = Math.abs(velocityX) > FLICK;
      const goal = isFlicked ? origin.value - Math.sign(velocityX) : Math.round(place.value);
      const reached = Math.min(count - 1, Math.max(0, goal));
      place.value = withTiming(reached, defaultTiming, (hasFinished) => {
        if (hasFinished) scheduleOnRN(rest, reached);
      });
    });

  const ASPages = useAnimatedStyle(() => ({ transform: [{ translateX: -place.value * width }] }), [width]);

  /** Only what is in sight is drawn, or each moved odd would draw a card on every page. */
  const isInSight = (page: number) => isDragged || page === index || page === restingIndex;
  return { drag, ASPages, width, isInSight };
};
