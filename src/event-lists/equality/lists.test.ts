import { HotProbabilityMarketType } from '@/core/wire';
import { isEqualLiveSportId, isEqualLiveSportsCounter } from './lists';

it('re-renders the tabs of sports if the sports or their order change, but not for other counts', () => {
  const counters = [
    { id: 1, count: 5 },
    { id: 2, count: 1 },
  ];
  expect(isEqualLiveSportsCounter(counters, [{ id: 1 }, { id: 2 }])).toBe(true);
  expect(isEqualLiveSportsCounter(counters, [{ id: 1 }, { id: 3 }])).toBe(false);
  expect(isEqualLiveSportsCounter([], counters)).toBe(false);
});

it('re-renders only the visible list for a new market tab', () => {
  const { Total, Handicap } = HotProbabilityMarketType;
  expect(isEqualLiveSportId(Total, Handicap, 1, 2)).toBe(true);
  expect(isEqualLiveSportId(Total, Handicap, 1, 1)).toBe(false);
  expect(isEqualLiveSportId(Total, Handicap)).toBe(false);
});
