import dayjs from 'dayjs';
import 'dayjs/locale/kk';
import 'dayjs/locale/ru';
import type { Competitor } from '@/api/models/events';
import type { EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventStatus, ParameterType } from '@/core/wire';
import {
  getBetEventSideNames,
  getEventCompetitors,
  getEventTitle,
  getHomeAwayCompetitors,
} from '../../vocabulary/competitors';
import { getEventStatusType } from '../../vocabulary/event-status';
import { getBetOutcomeId, getEventBetradarSourceId, getProbability } from './event-outcomes';
import { formatDate } from './format-date';
import {
  getEventMarketsProbabilities,
  getEventMarketsProbabilitiesDeprecated,
  mergeChangedOdds,
} from './market-updates';
import { formatCompetitorName, getBetEventTitleWithRenamedCompetitors } from './renamed-competitors';
import { getEventBackLink, getEventLink } from './unused-links';

const { Trading, Suspended } = EventProbabilityTradingStatus;

describe('names of competitors', () => {
  const kim: Competitor = { id: 1, name: 'Kim' };
  const lee: Competitor = { id: 2, name: 'Lee' };

  it.each([
    ['the home side first', { competitors: [lee, kim], homeCompetitorIds: [1] }, false, 'Kim – Lee'],
    [
      'all competitors in the given order if no home side is known',
      { competitors: [lee, kim] },
      false,
      'Lee – Kim',
    ],
    [
      'the competitor that a bet’s event marks as the home side first',
      { competitors: [lee, { ...kim, home: true }], homeCompetitorIds: [2] },
      true,
      'Kim – Lee',
    ],
    ['nothing if there are no competitors', { competitors: [] }, false, ''],
    ['nothing if there is no event', undefined, false, ''],
  ])('lists %s', (_, event, isBetEvent, title) => {
    expect(getEventTitle(event, isBetEvent)).toBe(title);
    expect(getEventCompetitors(event, isBetEvent).join(' – ')).toBe(title);
  });

  it('treats the first competitor or pair as the home side if none or all competitors count as home', () => {
    const sides = { homeCompetitors: [lee], awayCompetitors: [kim] };
    const [first, second] = [lee, kim].map((competitor) => ({ ...competitor, home: true }));
    expect(getHomeAwayCompetitors([lee, kim])).toEqual(sides);
    expect(getHomeAwayCompetitors([lee, kim], [1, 2])).toEqual(sides);
    expect(getBetEventSideNames({ competitors: [lee, kim] })).toEqual(['Lee', 'Kim']);
    expect(getBetEventSideNames({ competitors: [first, second] as Competitor[] })).toEqual(['Lee', 'Kim']);
    expect(getHomeAwayCompetitors([lee, kim, lee]).homeCompetitors).toEqual([]);
    expect(getHomeAwayCompetitors([lee, lee, kim, kim])).toEqual({
      homeCompetitors: [lee, lee],
      awayCompetitors: [kim, kim],
    });
  });

  const youth = { code: 'U21', name: 'U21' };
  const [before, on, after] = ['2024-02-01', '2024-03-01', '2024-04-01'];
  it.each([
    [
      'a running event, whatever its date',
      { eventType: youth, status: EventStatus.Trading, eventDate: before },
      true,
    ],
    [
      'an event that ended before the rename date',
      { eventType: youth, status: EventStatus.Ended, eventDate: before },
      false,
    ],
    [
      'an event that ended after the rename date',
      { eventType: youth, status: EventStatus.Closed, eventDate: after },
      true,
    ],
    ['a bet on an event on the rename date', { eventType: youth, eventDate: on }, false],
    ['a bet on an event after the rename date', { eventType: youth, eventDate: after }, true],
    ['an event without a date', { eventType: youth, status: EventStatus.Ended }, true],
    ['a main event', { eventType: { code: 'Main', name: 'Match' }, status: EventStatus.Trading }, false],
    ['an event without a type', { eventType: null, status: EventStatus.Trading }, false],
  ])('adds the type of the event to the competitor’s name only if necessary: %s', (_, event, isTold) => {
    const name = formatCompetitorName({ name: 'Ajax', renameDate: on, ...event });
    expect(name).toBe(isTold ? 'Ajax (U21)' : 'Ajax');
  });

  it('renames no competitors if there is no rename date', () => {
    const event = { competitors: [{ ...kim, home: true }, lee], eventType: youth, eventDate: after };
    expect(getBetEventTitleWithRenamedCompetitors('', true, event)).toBe('Kim – Lee');
    expect(getBetEventTitleWithRenamedCompetitors(on, false, event)).toBe('Kim – Lee');
    expect(getBetEventTitleWithRenamedCompetitors(on, true, event)).toBe('Kim (U21) – Lee (U21)');
  });
});

it('links a live event to its sport and an upcoming event to its tournament', () => {
  const tournament = { id: 7, sportId: 1 };
  const links = [true, false].map((live) => getEventLink({ id: 99, live, tournament }));
  expect(links).toEqual(['/live/1/99', '/line/1/7/99']);
  expect(getEventBackLink({ live: false, tournament })).toBe('/line/1/7');
  expect([getEventLink(), getEventBackLink()]).toEqual(['', '']);
});

it.each([
  ['en', 'May 05 at 18:30'],
  ['ru', '05 мая, 18:30'],
  ['kk', '05 мамыр, 18:30'],
])('formats the start of an event in the language "%s"', (locale, text) => {
  dayjs.locale(locale);
  expect(formatDate('2026-05-05T18:30:00')).toBe(text);
  dayjs.locale('en');
});

describe('getEventStatusType', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-16T14:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  const [earlier, later] = ['2026-05-16T13:59:00Z', '2026-05-16T15:00:00Z'];
  it.each([
    [{ status: EventStatus.Planning, eventDate: later, outcomesCount: 3 }, null],
    [{ status: EventStatus.Planning, eventDate: earlier, outcomesCount: 3 }, 'COMING'],
    [{ status: EventStatus.Open, eventDate: later, outcomesCount: null }, 'OUTCOMES_COMING'],
    [{ status: EventStatus.Trading, eventDate: earlier, live: true, outcomesCount: 0 }, 'OUTCOMES_COMING'],
    [{ status: EventStatus.Suspended, eventDate: earlier, live: true, outcomesCount: 1 }, null],
    [{ status: EventStatus.Ended, eventDate: earlier, live: true, outcomesCount: 0 }, null],
    [{ status: EventStatus.Retired, eventDate: earlier }, 'COMING'],
    [{ status: EventStatus.Cancelled, eventDate: later }, 'CANCELED'],
  ])('returns for %j the status "%s"', (event, type) => {
    expect(getEventStatusType({ live: false, ...event }).eventStatusType).toBe(type);
  });
});

describe('outcomes of an event', () => {
  it('builds the id of an outcome in a bet from its parameters, sorted by type', () => {
    const parameters = [
      { type: ParameterType.Value, value: '2.5' },
      { type: ParameterType.PlayerId, value: '9' },
    ];
    expect(getBetOutcomeId({ eventId: 5, outcomeTypeId: 12, parameters })).toBe('5-12-9-2.5');
    expect(getBetOutcomeId({ eventId: 5, outcomeTypeId: 12 })).toBe('5-12-');
  });

  it('finds the id of the match in the statistics widgets', () => {
    const source = (sourceEventId: string) =>
      getEventBetradarSourceId([{ sourceType: 'EVENT_SOURCE_BETRADAR', sourceEventId }]);
    expect([source('sr:match:7001'), source('sr:match'), getEventBetradarSourceId(null)]).toEqual([
      '7001',
      undefined,
      undefined,
    ]);
  });

  it('shows a main outcome as suspended if the event lacks it', () => {
    const stored: EventProbability = { eventId: 5, outcomeTypeId: 1, odd: 2, tradingStatus: Trading };
    const find = (outcomeType: string) =>
      getProbability({
        outcomeType,
        probs: { 1: stored },
        mainOutcomeTypes: { home: 1, draw: 2 },
        eventId: 5,
      });
    expect(find('home')).toBe(stored);
    expect(find('draw')).toMatchObject({ eventId: 5, outcomeTypeId: 2, odd: 0, tradingStatus: Suspended });
    expect(find('away')).toMatchObject({ outcomeTypeId: undefined, suspended: true });
  });
});

describe('a message with changed markets', () => {
  const odd = (
    outcomeTypeId: number,
    price: number,
    tradingStatus = Trading as EventProbability['tradingStatus'],
  ) => ({
    eventId: 5,
    outcomeTypeId,
    odd: price,
    tradingStatus,
  });
  const market = (marketId: number, ...probabilities: EventProbability[]): EventProbabilityMarket => ({
    marketId,
    probabilities,
  });
  const totals = market(101, odd(11, 1.5), odd(11, 1.6), odd(10, 2.4), odd(10, 2.5));
  const winner = market(102, odd(20, 3));
  const prevProbabilities = { markets: [totals, winner] };

  const merge = (...markets: EventProbabilityMarket[]) =>
    getEventMarketsProbabilities({ newProbabilities: { markets }, prevProbabilities });

  it('replaces all odds of the outcome types in the message, and keeps all others', () => {
    const merged = merge(market(101, odd(10, 2.6)), market(103, odd(30, 4)));
    expect(merged).toEqual([
      winner,
      market(101, odd(10, 2.6), odd(11, 1.5), odd(11, 1.6)),
      market(103, odd(30, 4)),
    ]);
    expect(merged[0]).toBe(winner);
  });

  it('removes suspended odds and excluded markets', () => {
    expect(merge(market(102, odd(20, 3, Suspended)))).toEqual([totals, market(102)]);
    expect(merge({ ...totals, originalCategoryExcluded: true })).toEqual([winner]);
  });

  it('adds odds to an event that had none', () => {
    const newProbabilities = { markets: [totals] };
    expect(getEventMarketsProbabilities({ newProbabilities, prevProbabilities: null })).toEqual([totals]);
  });

  it('keeps only one stored odd per outcome type in the older version', () => {
    const newProbabilities = { markets: [market(101, odd(12, 9))] };
    const [, merged] = getEventMarketsProbabilitiesDeprecated({ newProbabilities, prevProbabilities });
    expect(merged).toEqual(market(101, odd(12, 9), odd(10, 2.5), odd(11, 1.6)));
  });

  it.each([
    ['replaces only the odd in the same virtual market', 8, ['7: 1.5', '8: 2']],
    ['adds an odd in another virtual market', 9, ['7: 1.5', '8: 1.5', '9: 2']],
    ['replaces all odds if the virtual market is unknown', 404, ['404: 2']],
    ['replaces all odds if the virtual market is missing', null, ['null: 2']],
  ])('%s when a message changes an outcome that stands in two', (_, virtualMarketId, expected) => {
    const place = (id: number | null, price: number) => ({ ...odd(11, price), virtualMarketId: id });
    const [merged] = mergeChangedOdds({
      prevProbabilities: { markets: [market(101, place(7, 1.5), place(8, 1.5))] },
      newProbabilities: { markets: [market(101, place(virtualMarketId, 2))] },
      vMarketsInfo: { 7: {}, 8: {}, 9: {} },
    });
    expect(merged?.probabilities.map((one) => `${one.virtualMarketId}: ${one.odd}`)).toEqual(expected);
  });
});
