import type { Event } from '@/api/models/events';
import { HotProbabilityMarketType, ParameterType } from '@/core/wire';
import { createEvent } from '../provider/testing/server';
import { isEqualLiveEvent } from './live-event';
import { isEqualLiveEventsList } from './live-events-list';

describe('the cards of live events', () => {
  const TOTAL_MARKET = 101;
  const HANDICAP_MARKET = 104;
  const show = (
    odds: Partial<Record<number, number[]>>,
    changes: Partial<Event> = {},
    { outcomeTypeId = 1, line = '2.5' } = {},
  ) => {
    const parameters = [{ type: ParameterType.Value, value: line }];
    const markets = Object.entries(odds).map(([marketId, prices = []]) => ({
      marketId: Number(marketId),
      probabilities: prices.map((odd) => ({ outcomeTypeId, parameters, odd })),
    }));
    const event = createEvent({ probabilities: { markets } as Event['probabilities'], ...changes });
    return { events: [event], currentTab: HotProbabilityMarketType.Total };
  };
  const odds = { [TOTAL_MARKET]: [1, 2, 3, 4], [HANDICAP_MARKET]: [1] };
  const shown = show(odds);

  it.each([
    [
      'aren’t re-rendered for a changed odd of another market',
      true,
      show({ ...odds, [HANDICAP_MARKET]: [2] }),
    ],
    [
      'are re-rendered for each changed odd of the visible market',
      false,
      show({ ...odds, [TOTAL_MARKET]: [1, 2, 3, 5] }),
    ],
    ['are re-rendered for another value of the total', false, show(odds, {}, { line: '3.5' })],
    ['are re-rendered for another outcome', false, show(odds, {}, { outcomeTypeId: 2 })],
    ['are re-rendered when a market and an odd disappear', false, show({ [TOTAL_MARKET]: [1, 2, 3] })],
    ['are re-rendered when all odds disappear', false, show({}, { probabilities: undefined })],
    [
      'are re-rendered when the user selects another market',
      false,
      { ...shown, currentTab: HotProbabilityMarketType.Handicap },
    ],
  ])('%s', (_, isEqual, next) => {
    expect(isEqualLiveEventsList(shown, next)).toBe(isEqual);
    expect(isEqualLiveEventsList(next, shown)).toBe(isEqual);
  });
});

it('re-renders a live event for another minute, but not for another number of outcomes', () => {
  const event = (minute: string, outcomesCount: number) =>
    ({ id: 1, outcomesCount, statistics: [{ code: 'current_time', value: minute }] }) as Event;
  expect(isEqualLiveEvent({ event: event('5', 10) }, { event: event('5', 11) })).toBe(true);
  expect(isEqualLiveEvent({ event: event('5', 10) }, { event: event('6', 10) })).toBe(false);
  expect(isEqualLiveEvent({}, {})).toBe(false);
});
