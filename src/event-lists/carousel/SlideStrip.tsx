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
  /** While it is swiped a slide takes no press: with a mouse, every swipe ends in one. */
  renderSlide: (slide: Slide, isSwiped: boolean) => ReactNode;
  /** Tells below which slide is shown. */
  hasPoints: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the area that is swiped. */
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
      {/* A browser leaves vertical drags to the page. */}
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

/** Only browsers know it. Without it the page is as wide as all slides, and can be moved sideways. */
const WITHIN_PAGE: object = { overflowX: 'clip' };

const styles = StyleSheet.create({
  area: { width: '100%', ...WITHIN_PAGE },
  // The slide at rest stands in the middle.
  strip: { flexDirection: 'row', gap: 2 * MiddleSlideMargin, marginLeft: '50%' },
  points: { marginVertical: 8 },
});
