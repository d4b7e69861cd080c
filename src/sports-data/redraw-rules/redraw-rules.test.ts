import type { Event } from '@/api/models/events';
import { HotProbabilityMarketType } from '@/core/wire';
import { isEqualLiveEventsList, isEqualLiveSportId, isEqualLiveSportsCounter } from './live-events';

const currentTab = HotProbabilityMarketType.Total;

const outcome = (odd: number, value = '2.5') => ({
  outcomeTypeId: 1011,
  odd,
  parameters: [{ type: 'PARAMETER_VALUE', value }],
});

const totals = [outcome(1.8), outcome(2), outcome(3), outcome(4)];

const match = ({ total = totals, winner = 1.5 } = {}, changes = {}) =>
  ({
    id: 1,
    status: 'EVENT_TRADING',
    statistics: [{ code: 'score', value: '0:0' }],
    probabilities: {
      markets: [
        { marketId: 102, probabilities: [outcome(winner)] },
        { marketId: 101, probabilities: total },
      ],
    },
    ...changes,
  }) as Event;

const isEqual = (previous: Event[], next: Event[], tab: HotProbabilityMarketType = currentTab) =>
  isEqualLiveEventsList({ events: previous, currentTab }, { events: next, currentTab: tab });

it.each([
  ['an equal answer', true, match()],
  ["an odd of another tab's market", true, match({ winner: 9 })],
  ['the fourth odd of the shown market', false, match({ total: [...totals.slice(0, 3), outcome(5)] })],
  ['a moved line', false, match({ total: [outcome(1.8, '3.5'), ...totals.slice(1)] })],
  ['a goal', false, match({}, { statistics: [{ code: 'score', value: '1:0' }] })],
  ['a suspension', false, match({}, { status: 'EVENT_SUSPENDED' })],
  ['the loss of all markets', false, match({}, { probabilities: null })],
])('after %s the live list counts as equal: %s', (_name, equal, next) => {
  expect(isEqual([match()], [next])).toBe(equal);
  expect(isEqual([next], [match()])).toBe(equal);
});

it('draws the live list anew for another tab, another order and another length', () => {
  const other = { ...match(), id: 2 };
  expect(isEqual([], [])).toBe(true);
  expect(isEqual([], [], HotProbabilityMarketType.Handicap)).toBe(false);
  expect(isEqual([match(), other], [other, match()])).toBe(false);
  expect(isEqual([match()], [match(), other])).toBe(false);
});

it('draws sport tabs anew for another set or order of sports, not for other counts', () => {
  const counters = [
    { id: 1, count: 5 },
    { id: 2, count: 1 },
  ];
  expect(isEqualLiveSportsCounter(counters, [{ id: 1 }, { id: 2 }])).toBe(true);
  expect(isEqualLiveSportsCounter(counters, [{ id: 1 }, { id: 3 }])).toBe(false);
  expect(isEqualLiveSportsCounter([], counters)).toBe(false);
});

it('takes a new tab on the shown list only, or where no sport is given', () => {
  const { Total, Handicap } = HotProbabilityMarketType;
  expect(isEqualLiveSportId(Total, Handicap, 1, 2)).toBe(true);
  expect(isEqualLiveSportId(Total, Handicap, 1, 1)).toBe(false);
  expect(isEqualLiveSportId(Total, Handicap)).toBe(false);
});
