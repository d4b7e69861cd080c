import { getHeadersFetch } from './headers';
import { isEqual, isEqualDepth } from './is-equal';
import { jsonParse, jsonStringify } from './json';
import { getEventsBySearch, getLineTournamentsBySearch } from './search';
import {
  getCreateTestData,
  getEventRowTestDataId,
  getEventTestDataId,
  getOutcomeTestDataId,
  getTruncateAfterDash,
} from './unused-test-ids';
import { checkIsNotEmptyOneObjectValue, enumIncludes } from './values';

const nest = (levels: number, value: unknown): unknown =>
  levels === 0 ? value : { inner: nest(levels - 1, value) };

it.each([
  ['a difference four levels down', nest(4, 1), nest(4, 2), false],
  ['a difference five levels down', nest(5, 1), nest(5, 2), true],
  ['other keys four levels down', nest(4, { a: 1 }), nest(4, { b: 1 }), false],
  ['another order of keys', { a: 1, b: [2] }, { b: [2], a: 1 }, true],
  ['a missing key beside an absent value', { a: undefined }, { b: undefined }, false],
  ['a longer list', [1], [1, 2], false],
  ['a list and a record of its positions', ['a'], { 0: 'a' }, true],
  ['null and a record', null, {}, false],
  ['not-a-number twice', Number.NaN, Number.NaN, false],
])('isEqualDepth compares %s', (_, first, second, equal) => {
  expect(isEqualDepth(first, second)).toBe(equal);
  expect(isEqualDepth(second, first)).toBe(equal);
});

it('isEqualDepth compares only the given number of levels', () => {
  expect(isEqualDepth([1], [1, 2], 1)).toBe(false);
  expect(isEqualDepth([1], [2], 1)).toBe(true);
  expect(isEqualDepth([1], 'one', 0)).toBe(true);
  expect(isEqual(nest(9, 1), nest(9, 2))).toBe(false);
});

it("returns the fallback for values that JSON can't express or parse", () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  expect(jsonParse('ALWAYS', 'ALWAYS')).toBe('ALWAYS');
  expect(jsonParse('null', 'fallback')).toBeNull();
  expect([jsonStringify({ a: 1 }, ''), jsonStringify(circle, ''), jsonStringify(undefined, '')]).toEqual([
    '{"a":1}',
    '',
    '',
  ]);
});

it.each([
  [{ event: null, statistics: [], probabilities: {} }, false],
  [{ count: 3, live: true, text: '' }, false],
  [{ entries: new Map(), ids: new Set() }, false],
  [{ event: undefined, statistics: [0] }, true],
  [{ event: { id: 1 } }, true],
  [{ ids: new Set([1]) }, true],
])('returns whether %j has any content: %p', (record, filled) => {
  expect(checkIsNotEmptyOneObjectValue(record)).toBe(filled);
});

it('enumIncludes finds values, but not keys', () => {
  expect(enumIncludes({ Major: 0, Broken: Number.NaN }, 0)).toBe(true);
  expect(enumIncludes({ Major: 0, Broken: Number.NaN }, Number.NaN)).toBe(true);
  expect(enumIncludes({ Major: 0 }, '0')).toBe(false);
  expect(enumIncludes({ Major: 0 }, 'Major')).toBe(false);
});

describe('search', () => {
  const derby = { id: 1, tournament: { id: 10 }, competitors: [{ name: 'Зенит' }, { name: 'Spartak' }] };
  const outright = { id: 2, tournament: { id: 11 }, competitors: undefined };
  const tournaments = [
    { id: 10, name: 'Premier League' },
    { id: 11, name: 'Spartak Cup' },
  ];

  it("finds events by part of a competitor's name", () => {
    const find = (searchText: string) => getEventsBySearch({ events: [outright, derby], searchText });
    expect([find('зен'), find('TAK'), find(''), find('Ajax')]).toEqual([[derby], [derby], [derby], []]);
  });

  it('returns the tournaments of found events, or else tournaments with a matching name', () => {
    const find = (events: (typeof derby)[]) =>
      getLineTournamentsBySearch({ tournaments, searchText: 'spartak', events }).map(({ id }) => id);
    expect([find([derby]), find([])]).toEqual([[10], [11]]);
  });
});

it('reads a header from an error or from the headers themselves', () => {
  const headers = { 'retry-after': '60' };
  expect(getHeadersFetch({ response: { headers } }, 'retry-after')).toBe('60');
  expect(getHeadersFetch(headers, 'retry-after', false)).toBe('60');
  for (const error of [
    undefined,
    new Error('Network Error'),
    { response: {} },
    { response: { headers: {} } },
  ]) {
    expect(getHeadersFetch(error, 'retry-after')).toBeUndefined();
  }
});

it('builds test ids', () => {
  const event = { id: 777, tournament: { id: 12 } };
  const outcome = { outcomeTypeId: 5, outcomeTypeData: { marketId: 102, name: 'Over 2.5 goals' } };
  expect([getEventTestDataId(event), getEventTestDataId(undefined)]).toEqual(['event-12-777', undefined]);
  expect(getEventRowTestDataId(event, 3)).toBe('event-row-12-777-3');
  expect(getOutcomeTestDataId(outcome)).toBe('event-marketOdd-102-5-Over-2.5-goals');
  expect(getCreateTestData('sport', 'Ice Hockey Women')).toBe('sport-Ice-Hockey-Women');
  expect([getTruncateAfterDash('event-row-12'), getTruncateAfterDash('event')]).toEqual(['event', 'event']);
});
