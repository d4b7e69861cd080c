import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PointsPagination } from './PointsPagination';
import { getRestPosition, getSlideAfterSwipe, MiddleSlideMargin } from './slide-layout';

const ADVANCE_INTERVAL_MS = 3000;

/** Lets slides swing a little before they stop. */
const SWINGING = { damping: 12, mass: 1, stiffness: 100 };

/** Moves a row of slides: automatically while the screen is focused, and by swipes. */
const useSlides = (count: number, slideWidth: number) => {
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

interface SlideStripProps<Slide> {
  slides: readonly Slide[];
  slideWidth: number;
  /** Draws a slide. Disable the slide while `isSwiped` is true, because a swipe with the mouse ends in a click. */
  renderSlide: (slide: Slide, isSwiped: boolean) => ReactNode;
  /** True if a row of dots below the slides shows which slide is the current one. */
  hasPoints: boolean;
  style?: StyleProp<ViewStyle>;
  /** The test id of the area that the user swipes. */
  testID?: string;
}

export function SlideStrip<Slide>({
  slides,
  slideWidth,
  renderSlide,
  hasPoints,
  style,
  testID,
}: SlideStripProps<Slide>) {
  const { index, position, swipe, isTouched } = useSlides(slides.length, slideWidth);
  const ASStrip = useAnimatedStyle(() => ({ transform: [{ translateX: position.value - slideWidth / 2 }] }));
  return (
    <View style={[styles.area, style]}>
      {/* In browsers, vertical drags scroll the page. */}
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View testID={testID}>
          <Animated.View style={[styles.strip, ASStrip]}>
            {slides.map((slide) => renderSlide(slide, isTouched))}
          </Animated.View>
        </View>
      </GestureDetector>
      {hasPoints && (
        <PointsPagination pointsCount={slides.length} activeItem={index} styleProps={styles.points} />
      )}
    </View>
  );
}

/** For browsers: hides the slides beside the screen. Without this, the user could scroll the page sideways. */
const WITHIN_PAGE: object = { overflowX: 'clip' };

const styles = StyleSheet.create({
  area: { width: '100%', ...WITHIN_PAGE },
  // The row of slides starts in the middle of the screen. The animated style `ASStrip` then moves the row to the left,
  // so that the current slide is centred.
  strip: { flexDirection: 'row', gap: 2 * MiddleSlideMargin, marginLeft: '50%' },
  points: { marginVertical: 8 },
});
