import { findInList } from '@/account/orders/find-in-list';
import { ApiManager } from '@/api';
import type { Bet } from '@/api/models/bets';
import { betOrders } from './bet-orders';

const NOW = Date.parse('2026-05-01T12:00:00Z');
const outcome = { outcomeTypeId: 1, event: { id: 7 } };

const placed = (ago: number, changes: object = {}) =>
  ({
    betType: 'ORDINAR',
    bet: 100_00,
    timestamp: new Date(NOW - ago).toISOString(),
    outcomes: [outcome],
    ...changes,
  }) as Bet;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each<[string, boolean | undefined, Bet[], { hasMore?: boolean; date?: string }]>([
  ['is there', true, [placed(5000), placed(50_000)], {}],
  ["isn't there, nor an equal one since", false, [placed(5000, { bet: 70_00 }), placed(50_000)], {}],
  ['is the first ever', false, [], {}],
  ['may stand further down', undefined, [placed(5000, { bet: 70_00 })], { hasMore: true }],
  ['may be the one whose outcomes nobody can read', undefined, [placed(5000, { outcomes: [] })], {}],
  ['may be the one whose stake nobody can read', undefined, [placed(5000, { bet: Number.NaN })], {}],
  ['may be the one without a time', undefined, [placed(0, { timestamp: '' })], {}],
  [
    'may be any equal one, the browser hiding the time of the answer',
    undefined,
    [placed(5000)],
    { date: '' },
  ],
])('tells of a bet sent ten seconds ago that it %s', async (_, isTaken, items, { hasMore = false, date }) => {
  const getBets = async () => ({
    data: { items, hasMore },
    headers: { date: date ?? new Date(NOW).toUTCString() },
  });
  jest.spyOn(ApiManager, 'getApi').mockReturnValue({ getBets } as never);
  const sent = { betType: 'ORDINAR' as const, stake: 100_00, outcomeKeys: ['E7---O1---P'] };
  const { own, isMissing } = await findInList(betOrders, {
    id: '1',
    earlier: [],
    accountId: 'a',
    sentAt: NOW - 10_000,
    content: { items: [sent] } as never,
  });
  expect(own ? true : isMissing ? false : undefined).toBe(isTaken);
});
