import { number } from '../records';
import { type Event, eventsPage, eventsUpdateMessage } from './events';
import { filterParameter, hotProbabilitiesGroup } from './markets';

const odd = {
  eventId: 5,
  outcomeTypeId: 1011,
  parameters: [{ type: 'PARAMETER_VALUE', value: '2.5' }],
  odd: 1.9,
  tradingStatus: 'PROBABILITY_TRADING',
};
const match = {
  id: 5,
  eventDate: '2026-05-16T14:00:00Z',
  live: true,
  status: 'EVENT_TRADING',
  tournament: { id: 7, name: 'Cup', sportId: 100 },
  competitors: [
    { id: 1, name: 'Kim' },
    { id: 2, name: 'Lee' },
  ],
  homeCompetitorIds: [1],
  sources: [{ sourceType: 'EVENT_SOURCE_BETRADAR', sourceEventId: 'sr:match:7' }],
  probabilities: {
    eventId: 5,
    version: 1,
    timestamp: 1,
    markets: [{ marketId: 101, probabilities: [odd, { ...odd, outcomeTypeId: 1012 }] }],
  },
};
const other = { ...match, id: 6 };

/** The match as it comes in beside another one, with one value changed. */
const read = (path: string, value: unknown) => {
  const changed = structuredClone(match);
  const names = path.split('.');
  const last = names.pop() ?? '';
  const owner = names.reduce((record, name) => Reflect.get(record, name), changed as object);
  Reflect.set(owner, last, value);
  return eventsPage({ items: [changed, other] })?.items;
};
const firstOdds = (items?: Event[]) => items?.[0]?.probabilities?.markets[0]?.probabilities;

it('hands on the very records that can be used whole, with what else is in them', () => {
  const page = { items: [match, { ...other, comment: null, news: { from: 'later' } }] };
  expect(eventsPage(page)).toBe(page);
});

it.each<[path: string, value: unknown]>([
  ['id', null],
  ['tournament', null],
  ['tournament.sportId', 'football'],
  ['competitors', {}],
  ['competitors.1', null],
])('leaves out a match whose %s is %j, and keeps the other', (path, value) => {
  expect(read(path, value)).toEqual([other]);
});

it.each<[path: string, value: unknown, left: object]>([
  ['homeCompetitorIds', null, { homeCompetitorIds: undefined }],
  ['sources.0', null, { sources: undefined }],
  ['outcomesCount', 1e300, {}],
  ['probabilities.markets', 'none', { probabilities: undefined }],
  ['tournament.name', null, { tournament: { ...match.tournament, name: '' } }],
  ['eventDate', 'soon', { eventDate: '' }],
  ['status', 3, { status: 'EVENT_SUSPENDED' }],
  ['status', '', { status: 'EVENT_SUSPENDED' }],
  ['status', 'EVENT_ASLEEP', { status: 'EVENT_ASLEEP' }],
])('does without %s in a match where it is %j', (path, value, left) => {
  expect(read(path, value)).toEqual([{ ...match, ...left }, other]);
});

it.each<[path: string, value: unknown]>([
  ['odd', '1,90'],
  // Without its line it would be another bet.
  ['parameters', [null]],
])('offers no outcome whose %s is %j', (name, value) => {
  const items = read(`probabilities.markets.0.probabilities.0.${name}`, value);
  expect(firstOdds(items)).toEqual([{ ...odd, outcomeTypeId: 1012 }]);
});

it('takes a list that was left out for an empty one, but none of which nothing can be used', () => {
  expect([{ items: [null, {}] }, { items: 'Hi' }, null, 'Hi'].map(eventsPage)).toEqual(
    Array(4).fill(undefined),
  );
  for (const page of [{}, { items: null }, { items: [] }]) expect(eventsPage(page)).toEqual({ items: [] });
});

it('goes on from where a page ended, whatever names the place', () => {
  const [paginationKeyForward, cursor] = [42, 7];
  expect(eventsPage({ paginationKeyForward })).toMatchObject({ paginationKeyForward: '42' });
  expect(eventsUpdateMessage({ cursor })).toEqual({ cursor: '7' });
});

it('takes of a message that tells a change what can be used, and nothing for the rest', () => {
  const event = { id: 5, status: 'EVENT_SUSPENDED', eventDate: null, outcomesCount: null };
  expect(eventsUpdateMessage({ event, probabilities: null })).toStrictEqual({
    event: { id: 5, status: 'EVENT_SUSPENDED', outcomesCount: null },
  });
});

it('lets nobody bet at an odd from before a change that can’t be read', () => {
  const read = (change: object) => {
    const markets = [{ marketId: 101, probabilities: [{ ...odd, ...change }] }];
    return eventsUpdateMessage({ probabilities: { ...match.probabilities, markets } })?.probabilities;
  };
  for (const change of [{ odd: null }, { tradingStatus: 7 }])
    expect(read(change)?.markets[0]?.probabilities).toMatchObject([
      { outcomeTypeId: 1011, parameters: odd.parameters, tradingStatus: 'PROBABILITY_SUSPENDED' },
    ]);
  expect(read({ parameters: [null] })).toBeUndefined();
});

it('takes every version of odds that is none for another one', () => {
  const [first, second] = [0, ''].map(
    (version) => read('probabilities.version', version)?.[0]?.probabilities,
  );
  expect(first?.version).not.toBe(second?.version);
  expect(read('probabilities.version', 'v2')?.[0]?.probabilities?.version).toBe('v2');
});

it('lets no outcome pass a filter of which only half can be read', () => {
  const filter = { type: 'PARAMETER_VALUE', value: '2.5' };
  expect(filterParameter(filter)).toBe(filter);
  expect(filterParameter({ ...filter, operator: 4 })).toBeUndefined();
});

it('leaves out the columns that the app has no name for', () => {
  const group = { id: 1, markets: ['NEXT_GOAL', 'TOTAL'], sports: [{ sportId: 100, mobile: true }] };
  expect(hotProbabilitiesGroup(group)?.markets).toEqual(['TOTAL']);
});

it.each([Number.NaN, Number.POSITIVE_INFINITY, 2 ** 60, '9007199254740993', '', ' ', '0x7', '1,5', null])(
  'reads no number from %s',
  (value) => {
    expect(number(value)).toBeUndefined();
  },
);
