import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getRestPosition, getSlideAfterSwipe } from './slide-layout';

const ADVANCE_INTERVAL_MS = 3000;

/** Lets slides swing a little before they stop. */
const SWINGING = { damping: 12, mass: 1, stiffness: 100 };

/** Moves a row of slides: automatically while the screen is focused, and by swipes. */
export const useSlides = (count: number, slideWidth: number) => {
  const [index, setIndex] = useState(0);
  const [isTouched, setIsTouched] = useState(false);
  const position = useSharedValue(0);
  const origin = useSharedValue(0);

  useFocusEffect(
    useCallback(() => {
      if (isTouched) return;
      const timer = setInterval(() => {
        const next = (index + 1) % count;
        // Don't swing on the long way back to the first slide, because a wide gap would appear before it.
        const spring = next === 0 ? undefined : SWINGING;
        position.value = withSpring(getRestPosition({ index: next, slideWidth }), spring);
        setIndex(next);
      }, ADVANCE_INTERVAL_MS);
      return () => clearInterval(timer);
    }, [index, isTouched, count, slideWidth, position]),
  );

  const finishSwipe = (next: number) => {
    setIndex(next);
    // Wait until the mouse click at the end of the swipe has been handled, so that it doesn't open the slide.
    setTimeout(() => setIsTouched(false));
  };

  const swipe = Gesture.Pan()
    // Only react to horizontal drags, because vertical drags scroll the page.
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      origin.value = position.value;
      scheduleOnRN(setIsTouched, true);
    })
    .onUpdate(({ translationX }) => {
      position.value = origin.value + translationX;
    })
    // `onEnd` also runs if the swipe was cancelled, so the row never stops between two slides.
    .onEnd(() => {
      const next = getSlideAfterSwipe({ position: position.value, index, count, slideWidth });
      const isAtEnd = next === 0 || next === count - 1;
      position.value = withSpring(
        getRestPosition({ index: next, slideWidth }),
        isAtEnd ? SWINGING : undefined,
      );
      scheduleOnRN(finishSwipe, next);
    });

  return { index, position, swipe, isTouched };
};
