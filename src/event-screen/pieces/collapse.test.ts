import { EVENT_BANNERS_INTERPOLATES_INPUT, EVENT_STATISTIC_INTERPOLATES, fold, foldLayout } from './collapse';

it.each([
  [-10, 64],
  [0, 64],
  [80, 58],
  [160, 52],
  [1000, 52],
])('collapses a part at the scroll position %d to the size %d', (offset, size) => {
  expect(fold(offset, EVENT_STATISTIC_INTERPOLATES, 64, 52)).toBe(size);
});

it('shows the whole divider after 75 points for upcoming events, and after 65 for live ones', () => {
  const { line, live } = EVENT_BANNERS_INTERPOLATES_INPUT;
  expect([fold(37.5, line, 0, 12), fold(75, line, 0, 1), fold(65, live, 0, 1)]).toEqual([6, 1, 1]);
});

it.each([
  ['default', 170, 111, 120],
  ['table', 90, 124, 52],
] as const)(
  'collapses the layout "%s" with a height of %d over a scroll distance of %d',
  (layout, open, distance, folded) => {
    const heights = [0, distance / 2, distance, 1000].map((offset) => foldLayout(offset, open, layout));
    expect(heights).toEqual([open, (open + folded) / 2, folded, folded]);
  },
);
