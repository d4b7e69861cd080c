import { Dimensions } from 'react-native';

const { width: WINDOW_WIDTH } = Dimensions.get('window');

export const SlideWidth = WINDOW_WIDTH * 0.936;
/** On each side of the gap between two slides. */
export const MiddleSlideMargin = 3;
/** Beside a slide at rest, which stands in the middle of the window. */
export const SlideListMargin = (WINDOW_WIDTH - SlideWidth) / 2;

/** Where the strip of slides stands while it shows this one. */
export const getRestPosition = (index: number) => {
  'worklet';
  return -index * (SlideWidth + 2 * MiddleSlideMargin);
};

interface Release {
  /** Of the strip, when it was let go. */
  position: number;
  /** The slide that it showed before. */
  index: number;
  count: number;
}

/** The slide that a swipe ends at: a neighbour, or the first or the last if it was dragged near. */
export const getSlideAfterSwipe = ({ position, index, count }: Release) => {
  'worklet';
  const last = count - 1;
  if (position > -0.3 * SlideWidth) return 0;
  if (position < -(last - 0.3) * SlideWidth) return last;
  const dragged = position - getRestPosition(index);
  const threshold = 0.25 * SlideWidth + 2 * MiddleSlideMargin;
  if (dragged < -threshold) return index + 1;
  return dragged > threshold ? index - 1 : index;
};
