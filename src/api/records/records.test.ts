import { eventMonitoring } from '@/core/monitoring';
import {
  amountOrZero,
  completeList,
  list,
  number,
  optional,
  orDash,
  orNull,
  record,
  text,
  withDefault,
} from '.';
import { parseJson } from './parse-json';
import { receive } from './receive';

const report = jest.spyOn(eventMonitoring, 'reportLogError').mockImplementation();
const takeReports = () => report.mock.calls.splice(0).map(([message]) => message);

const player = record({
  id: number,
  name: withDefault(text, ''),
  shirt: optional(number),
  goals: optional(list(number)),
});
const team = record({
  players: list(player),
  budget: amountOrZero,
  odd: orDash,
  coach: optional(orNull(player)),
});

it('uses defaults for missing fields, and doesn’t report them', () => {
  const empty = { players: [], budget: 0, odd: Number.NaN };
  expect(receive('A', team, {})).toEqual(empty);
  expect(receive('A', team, { players: null, budget: null, odd: null, coach: null })).toEqual({
    ...empty,
    coach: null,
  });
  expect(receive('A', team, { players: '', budget: '', odd: '', coach: '' })).toStrictEqual(empty);
  expect(receive('A', team, { players: [{ id: '7', shirt: '', goals: null }], budget: '1e3' })).toStrictEqual(
    {
      players: [{ id: 7, name: '' }],
      budget: 1000,
      odd: Number.NaN,
    },
  );
  expect(takeReports()).toEqual([]);
});

it('reports each unreadable field once, without its value', () => {
  const response = {
    players: [
      { name: 'Secret' },
      { id: 8, shirt: 'secret' },
      { id: 9, name: 9, goals: [1, 'secret'] },
      'secret',
    ],
    budget: 'secret',
    coach: { id: 'secret' },
  };
  const usable = {
    players: [
      { id: 8, name: '' },
      { id: 9, name: '', goals: [1] },
    ],
    budget: Number.NaN,
    odd: Number.NaN,
  };
  expect(receive('B', team, response)).toEqual(usable);
  const fields = [
    'players.id',
    'players.shirt',
    'players.name',
    'players.goals',
    'players',
    'budget',
    'coach.id',
  ];
  expect(takeReports()).toEqual(fields.map((field) => `Could not be read: B: ${field}`));
  expect(receive('B', team, response)).toEqual(usable);
  expect(receive('B', completeList(number), ['secret'])).toBeUndefined();
  expect(takeReports()).toEqual(['Could not be read: B']);
});

it.each([
  ['{"version":9007199254740993,"id":7}', { version: '9007199254740993', id: 7 }],
  ['[-12345678901234567890, 1.1234567890123456789]', ['-12345678901234567890', 1.1234567890123457]],
  ['{"a \\" :12345678901234567":"[12345678901234567"}', { 'a " :12345678901234567': '[12345678901234567' }],
  ['[12345678901234567,12345678901234568]', ['12345678901234567', '12345678901234568']],
  [
    '{"a":"b,12345678901234567,c","d":12345678901234567}',
    { a: 'b,12345678901234567,c', d: '12345678901234567' },
  ],
  ['[1234567890123456,12345678901234567e3]', [1234567890123456, 12345678901234567e3]],
  ['{"cut sho', '{"cut sho'],
])('keeps all digits of %s', (json, value) => {
  expect(parseJson(json)).toEqual(value);
});
