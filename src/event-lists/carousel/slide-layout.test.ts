import { getRestPosition, getSlideAfterSwipe } from './slide-layout';

const slideWidth = 365;

it.each([
  ['stays for a short drag', 1, -0.2, 1],
  ['goes on', 1, -0.3, 2],
  ['goes back', 1, 0.3, 0],
  ['returns to the first when it was dragged near', 2, 1.8, 0],
  ['passes to the last when it was dragged near', 1, -1.8, 3],
  ['does not leave the last', 3, -0.9, 3],
  ['does not leave the first', 0, 0.9, 0],
])('%s', (_, index, slidesDragged, next) => {
  const position = getRestPosition({ index, slideWidth }) + slidesDragged * slideWidth;
  expect(getSlideAfterSwipe({ position, index, count: 4, slideWidth })).toBe(next);
});

it('keeps the only slide', () => {
  for (const position of [-slideWidth, 0, slideWidth]) {
    expect(getSlideAfterSwipe({ position, index: 0, count: 1, slideWidth })).toBe(0);
  }
});
