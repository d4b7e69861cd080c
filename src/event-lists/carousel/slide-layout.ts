import { usePhoneWidth } from '@/core/layout/phone-width';

/** Returns a width that leaves the edges of the neighbouring slides visible. */
export const useSlideWidth = () => 0.936 * usePhoneWidth();

/** Half of the gap between two slides. */
export const MiddleSlideMargin = 3;

interface Strip {
  slideWidth: number;
  index: number;
}

/** Returns the offset of the row of slides at which the slide with this `index` is in the middle of the screen. */
export const getRestPosition = ({ index, slideWidth }: Strip) => {
  'worklet';
  return -index * (slideWidth + 2 * MiddleSlideMargin);
};

interface Release extends Strip {
  /** The offset of the row of slides when the user ended the swipe. */
  position: number;
  count: number;
}

/**
 * Returns the index of the slide that is shown after a swipe. A swipe changes the slide by one at most, unless the user
 * drags the row almost to the first or last slide.
 */
export const getSlideAfterSwipe = ({ position, index, count, slideWidth }: Release) => {
  'worklet';
  const last = count - 1;
  if (position > -0.3 * slideWidth) return 0;
  if (position < -(last - 0.3) * slideWidth) return last;
  const dragged = position - getRestPosition({ index, slideWidth });
  const threshold = 0.25 * slideWidth + 2 * MiddleSlideMargin;
  if (dragged < -threshold) return index + 1;
  return dragged > threshold ? index - 1 : index;
};
