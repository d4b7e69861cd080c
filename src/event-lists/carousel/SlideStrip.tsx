import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { PointsPagination } from './PointsPagination';
import { MiddleSlideMargin } from './slide-layout';
import { useSlides } from './useSlides';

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
