import { usePhoneWidth } from '@/core/layout/phone-width';

/** Leaves room for a look at its neighbours. In a window wider than a phone its picture would be cut. */
export const useSlideWidth = () => 0.936 * usePhoneWidth();

/** On each side of the gap between two slides. */
export const MiddleSlideMargin = 3;

interface Strip {
  slideWidth: number;
  /** The shown slide. */
  index: number;
}

/** Where the strip of slides stands while it shows this one. */
export const getRestPosition = ({ index, slideWidth }: Strip) => {
  'worklet';
  return -index * (slideWidth + 2 * MiddleSlideMargin);
};

interface Release extends Strip {
  /** Of the strip, when it was let go. */
  position: number;
  count: number;
}

/** The slide that a swipe ends at: a neighbour, or the first or the last if it was dragged near. */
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
