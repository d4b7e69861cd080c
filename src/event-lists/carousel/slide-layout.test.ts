import { getRestPosition, getSlideAfterSwipe } from './slide-layout';

const slideWidth = 365;

it.each([
  ['stays on the slide after a short swipe', 1, -0.2, 1],
  ['moves to the next slide', 1, -0.3, 2],
  ['moves to the previous slide', 1, 0.3, 0],
  ['moves to the first slide if it was dragged near', 2, 1.8, 0],
  ['moves to the last slide if it was dragged near', 1, -1.8, 3],
  ['doesn’t move beyond the last slide', 3, -0.9, 3],
  ['doesn’t move before the first slide', 0, 0.9, 0],
])('%s', (_, index, slidesDragged, next) => {
  const position = getRestPosition({ index, slideWidth }) + slidesDragged * slideWidth;
  expect(getSlideAfterSwipe({ position, index, count: 4, slideWidth })).toBe(next);
});

it('stays on the only slide', () => {
  for (const position of [-slideWidth, 0, slideWidth]) {
    expect(getSlideAfterSwipe({ position, index: 0, count: 1, slideWidth })).toBe(0);
  }
});
