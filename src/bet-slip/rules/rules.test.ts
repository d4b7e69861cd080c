import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { getCombinations, getCombinationsCount, getSystemMaxWinSum, getSystemSizes } from './combinations';
import { calculateBonusOnExpress } from './express-bonus';
import { allOutcomesAvailableForComplexBet, isOutcomeAvailableToBet } from './unused-availability';

const times = (count: number, odd: number) => Array.from({ length: count }, () => odd);

it.each([
  [[1.5], 1],
  [[1.2, 2], 1],
  [[1.5, 2], 1.02],
  [times(9, 2), 1.09],
  [times(10, 2), 1.1],
  [times(11, 1.29), 1.1],
  [times(11, 1.3), 1.15],
  [[...times(11, 1.5), 1.1], 1.15],
  [times(25, 2), 2],
  [times(20, 1.04), 1],
])('multiplies the total odd of an accumulator of %j by %d', (odds, multiplier) => {
  expect(calculateBonusOnExpress(odds)).toBe(multiplier);
});

it.each([
  [2, []],
  [3, [2]],
  [4, [2, 3]],
  [9, [2, 3, 6, 7, 8]],
  [10, [2, 8, 9]],
  [15, [14]],
  [100, [99]],
  [101, []],
])('offers the system sizes for %i outcomes: %j', (count, sizes) => {
  expect(getSystemSizes(count)).toEqual(sizes);
});

it('returns all combinations, also for long slips', () => {
  expect(getCombinations(['a', 'b', 'c', 'd'], 3).map((some) => some.join(''))).toEqual([
    'abc',
    'abd',
    'acd',
    'bcd',
  ]);
  const outcomes = Array.from({ length: 100 }, (_, index) => index);
  expect(getCombinations(outcomes, 99)).toHaveLength(getCombinationsCount(100, 99));
  expect(getCombinations(outcomes, 101)).toEqual([]);
});

it.each([
  [[1.5, 2, 2.5], 2, 300, 1175],
  [[2, 3, 4], 2, 30, 260],
  [[50, 60, 1.5], 2, 0.6, 433],
  [[2, 3, 4], 0, 30, 0],
  [[2, 3], 3, 30, 0],
])('calculates the largest win for odds %j, system size %i and stake %d: %d', (odds, size, stake, win) => {
  const outcomes = odds.map((odd) => ({ probability: { odd } }));
  expect(getSystemMaxWinSum(size, stake, outcomes)).toBe(win);
});

it('returns whether outcomes are available for single bets and for combined bets', () => {
  const [first, second] = [basketOutcome('A'), basketOutcome('B')];
  const withEvent = (changes: object) => ({ ...first, event: { ...first.event, ...changes } });
  expect(isOutcomeAvailableToBet({ ...first, status: 'CATEGORY_SUSPENDED' })).toBe(true);
  expect(isOutcomeAvailableToBet(withEvent({ status: 'EVENT_SUSPENDED' }))).toBe(false);
  expect(isOutcomeAvailableToBet(first, { checkExclusion: true })).toBe(false);
  expect(isOutcomeAvailableToBet(withEvent({ excluded: false }), { checkExclusion: true })).toBe(true);

  expect(allOutcomesAvailableForComplexBet([first, second])).toBe(true);
  expect(allOutcomesAvailableForComplexBet([first, first])).toBe(false);
  const single = withEvent({ onlyOrdinar: true });
  expect(allOutcomesAvailableForComplexBet([single, second])).toBe(true);
  expect(allOutcomesAvailableForComplexBet([single, second], { checkOnlyOrdinar: true })).toBe(false);
});
