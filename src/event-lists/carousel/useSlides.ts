import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getRestPosition, getSlideAfterSwipe } from './slide-layout';

const ADVANCE_INTERVAL = 3000;

/** Moves a strip of slides: from one to the next by itself while the screen is focused, and with the finger. */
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
        position.value = withSpring(getRestPosition({ index: next, slideWidth }));
        setIndex(next);
      }, ADVANCE_INTERVAL);
      return () => clearInterval(timer);
    }, [index, isTouched, count, slideWidth, position]),
  );

  const finishSwipe = (next: number) => {
    setIndex(next);
    // After the click that a mouse makes of the swipe.
    setTimeout(() => setIsTouched(false));
  };

  const swipe = Gesture.Pan()
    // Anything more upright scrolls the page.
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      origin.value = position.value;
      scheduleOnRN(setIsTouched, true);
    })
    .onUpdate(({ translationX }) => {
      position.value = origin.value + translationX;
    })
    // Of a cancelled gesture too.
    .onEnd(() => {
      const next = getSlideAfterSwipe({ position: position.value, index, count, slideWidth });
      position.value = withSpring(getRestPosition({ index: next, slideWidth }));
      scheduleOnRN(finishSwipe, next);
    });

  return { index, position, swipe, isTouched };
};
