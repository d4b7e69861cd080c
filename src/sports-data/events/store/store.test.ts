import type { Event } from '@/api/models/events';
import type { EventProbability } from '@/api/models/odds';
import { CoreConfiguration, globalConfig } from '@/core/config';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { keepFieldsOutsideLists } from './merge-event';
import { eventsProviderActions as actions, reducer } from './slice';

CoreConfiguration.getInstance({ appConfig: globalConfig });

const odd = (outcomeTypeId: number, price: number): EventProbability => ({
  eventId: 5,
  outcomeTypeId,
  parameters: [],
  odd: price,
  tradingStatus: EventProbabilityTradingStatus.Trading,
});

const odds = (timestamp?: number, price = 1.5): Event['probabilities'] => ({
  eventId: 5,
  version: timestamp ?? 1,
  timestamp,
  markets: [
    { marketId: 102, probabilities: [odd(1, price), odd(2, 3)] },
    { marketId: 101, probabilities: [odd(10, 1.9), odd(11, 1.9)] },
  ],
});

/** Creates an event. Each call returns new objects, as each response does. */
const createEvent = (changes: Partial<Event> = {}): Event => ({
  id: 5,
  eventDate: '2026-05-16T14:00:00Z',
  live: true,
  status: EventStatus.Trading,
  tournament: { id: 7, name: 'Cup', sportId: 100 },
  competitors: [{ id: 1, name: 'Kim' }],
  outcomesCount: 4,
  statistics: [{ code: 'score', value: '0:0' }],
  probabilities: odds(1),
  ...changes,
});

type Action = Parameters<typeof reducer>[1];
const play = (...played: Action[]) => played.reduce(reducer, reducer(undefined, { type: 'start' }));
const stored = (state: ReturnType<typeof play>) => state.events.entries[5];

const fetched = (event: Event, sequence = 1) =>
  actions.fetchEventsSuccess({ resData: { items: [event] }, sequence });

describe('a stored event', () => {
  it('stays the same object if a response contains nothing new', () => {
    const before = play(fetched(createEvent()));
    expect(reducer(before, fetched(createEvent())).events.entries).toBe(before.events.entries);
  });

  it('gets one new object for one changed odd', () => {
    const state = play(fetched(createEvent()));
    const before = stored(state);
    const after = stored(reducer(state, fetched(createEvent({ probabilities: odds(2, 1.6) }))));
    const [winner, totals] = after?.probabilities?.markets ?? [];
    expect(winner?.probabilities[0]?.odd).toBe(1.6);
    expect(winner?.probabilities[1]).toBe(before?.probabilities?.markets[0]?.probabilities[1]);
    expect(totals).toBe(before?.probabilities?.markets[1]);
    expect(after?.competitors).toBe(before?.competitors);
  });

  it('ignores odds that are older than the stored ones', () => {
    const late = createEvent({ status: EventStatus.Suspended, probabilities: odds(1, 9) });
    const event = stored(play(fetched(createEvent({ probabilities: odds(2) })), fetched(late)));
    expect(event).toEqual(createEvent({ status: EventStatus.Suspended, probabilities: odds(2) }));
  });

  it('ignores older odds even if the stored odds had not changed for a long time before', () => {
    const before = play(fetched(createEvent()), fetched(createEvent({ probabilities: odds(600_000) })));
    expect(reducer(before, fetched(createEvent())).events.entries).toBe(before.events.entries);
  });

  it("accepts new odds after the server's clock was set back", () => {
    const before = play(fetched(createEvent({ probabilities: odds(600_000) })));
    jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 10_000);
    expect(stored(reducer(before, fetched(createEvent())))).toEqual(createEvent());
  });

  it('ignores odds that were requested earlier than the stored ones, if the server sends no timestamps', () => {
    const asked = (sequence: number, price: number) =>
      fetched(createEvent({ probabilities: odds(undefined, price) }), sequence);
    const confirmed = play(asked(1, 2), asked(3, 2));
    // Copy the state, to test that it contains the age of the odds. An age that is stored elsewhere, for example in a
    // `WeakMap`, would be missing for the copied odds.
    const copy = structuredClone(confirmed);
    expect(reducer(copy, asked(2, 9)).events.entries).toBe(copy.events.entries);
    expect(stored(reducer(copy, asked(4, 9)))?.probabilities?.markets[0]?.probabilities[0]?.odd).toBe(9);
  });

  it('loses a market that a response no longer contains', () => {
    const markets = odds(2)?.markets.slice(0, 1) ?? [];
    const probabilities = { eventId: 5, version: 2, timestamp: 2, markets };
    const event = createEvent({ probabilities });
    expect(stored(play(fetched(createEvent()), fetched(event)))).toEqual(event);
  });

  it('keeps the fields that lists don’t contain', () => {
    const { comment, ...listed } = createEvent({ comment: 'Final' });
    const kept = keepFieldsOutsideLists({ ...listed, comment, excluded: true }, listed, ['comment']);
    expect(kept).toEqual({ ...listed, comment });
  });

  it('loses its odds if a response has none, but keeps its score', () => {
    const bare = createEvent({ probabilities: null, statistics: undefined });
    expect(stored(play(fetched(createEvent()), fetched(bare)))).toEqual(createEvent({ probabilities: null }));
    expect(stored(play(fetched(createEvent(), 2), fetched(bare, 1)))).toEqual(createEvent());
  });
});

describe('a message of the stream of top events', () => {
  const apply = (message: Parameters<typeof actions.setUpdatesTopEventsSSE>[0], event = createEvent()) =>
    stored(play(fetched(event), actions.setUpdatesTopEventsSSE(message)));
  const statistics = { eventId: 5, statistics: [{ code: 'score', value: '1:0' }] };
  const moved = {
    eventId: 5,
    version: 3,
    timestamp: 3,
    markets: [{ marketId: 102, probabilities: [odd(1, 4)] }],
  };
  const merged = {
    ...moved,
    markets: [{ marketId: 102, probabilities: [odd(1, 4), odd(2, 3)] }, odds(1)?.markets[1]],
  };
  const whole = createEvent({ status: EventStatus.Suspended, statistics: [], probabilities: null });

  it.each([
    [
      'changes only the statistics if it contains statistics and odds',
      { statistics, probabilities: moved },
      { statistics: statistics.statistics },
    ],
    ['changes only the odds that it contains', { probabilities: moved }, { probabilities: merged }],
    ['changes nothing if it contains no markets', { probabilities: { ...moved, markets: [] } }, {}],
    [
      'changes only the number of outcomes if it contains this number',
      { event: { ...whole, outcomesCount: 0 } },
      { outcomesCount: 0 },
    ],
    [
      'changes everything except odds, statistics and the number of outcomes if this number is null',
      { event: { ...whole, outcomesCount: null } },
      { status: EventStatus.Suspended },
    ],
    ['changes nothing if the number of outcomes is missing', { event: { id: 5, live: false } }, {}],
    ['changes nothing if it belongs to another event', { statistics: { ...statistics, eventId: 6 } }, {}],
  ])('%s', (_, message, changes) => {
    expect(apply(message)).toEqual({ ...createEvent(), ...changes });
  });

  it('adds odds to an event that had none', () => {
    const event = apply({ probabilities: moved }, createEvent({ probabilities: null }));
    expect(event?.probabilities).toEqual(moved);
  });
});

it('sorts the periods in the statistics of both sides by number', () => {
  const periods = (...numbers: number[]) => numbers.map((periodNumber) => ({ periodNumber, score: 0 }));
  const { eventsStatistics } = play(
    actions.fetchEventStatisticsSuccess({
      eventId: 5,
      homeStatistics: null,
      awayStatistics: { score: 1, periodScores: periods(2, 1) },
    }),
  );
  expect(eventsStatistics.entries[5]).toEqual({
    eventId: 5,
    homeStatistics: { periodScores: [], periodStats: [] },
    awayStatistics: { score: 1, periodScores: periods(1, 2), periodStats: [] },
  });
});

it('keeps the last error and cursor after the stream of top events was closed', () => {
  const error = { code: 'UNKNOWN' };
  const { topEvent } = play(
    actions.setTopEventsSSEStatus({ type: 'error', error }),
    actions.setCursorTopEvents({ cursor: 'a' }),
    actions.setCursorTopEvents({ cursor: '' }),
    actions.unsubscribeTopEventsSSE(),
  ).sse;
  expect(topEvent).toMatchObject({ channel: null, status: { type: 'closed', error }, cursor: 'a' });
});
