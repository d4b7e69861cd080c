import type { Event } from '@/api/models/events';
import { HotProbabilityMarketType } from '@/core/wire';
import { isEqualLiveEvent } from './open-event';
import { isEqualLiveSportId, isEqualLiveSportsCounter } from './sport-tabs';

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

it('shows another minute of a live event, not another odd', () => {
  const event = (minute: string, outcomesCount: number) =>
    ({ id: 1, outcomesCount, statistics: [{ code: 'current_time', value: minute }] }) as Event;
  expect(isEqualLiveEvent({ event: event('5', 10) }, { event: event('5', 11) })).toBe(true);
  expect(isEqualLiveEvent({ event: event('5', 10) }, { event: event('6', 10) })).toBe(false);
  expect(isEqualLiveEvent({}, {})).toBe(false);
});
