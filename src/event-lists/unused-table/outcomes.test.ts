import { createEvent } from '@/sports-data/provider/testing/server';
import { getCorrectMaxBetAmount, getFullOutcomeName } from './outcomes';

const event = createEvent({
  competitors: [
    { id: 1, name: 'Ak$&' },
    { id: 2, name: 'Bari' },
    { id: 3, name: 'Como' },
  ],
  homeCompetitorIds: [1, 3],
});
const outcomeTypeData = { name: '{$competitor1} or {$competitor1}', shortName: '{$competitor1}' };
const bold = (value: string) => `*${value}*`;

it.each([
  ['Ak$&, Como or {$competitor1}', {}],
  ['Ak$&, Como or {$competitor1} 1.5', { PARAMETER_VALUE: '1.5', PARAMETER_GOALS_RANGE: '2-3' }],
  ['2-3', { PARAMETER_GOALS_RANGE: '2-3' }],
  ['0:1', { PARAMETER_VALUE: '1.5', PARAMETER_HOME_SCORE: '0', PARAMETER_AWAY_SCORE: '1' }],
])('names an outcome "%s"', (name, values) => {
  const parameters = Object.entries(values).map(([type, value]) => ({
    type: type as 'PARAMETER_VALUE',
    value,
  }));
  expect(getFullOutcomeName({ outcomeTypeData, parameters }, event)).toBe(name);
});

it('doesn’t replace placeholders in short names, and formats the value with the given function', () => {
  const parameters = [{ type: 'PARAMETER_VALUE' as const, value: '1.5' }];
  expect(getFullOutcomeName({ outcomeTypeData, parameters }, event, true, bold)).toBe('{$competitor1} *1.5*');
});

it('converts the maximum stake to whole currency units', () => {
  const outcomes = [{ id: 'a', maxBet: 150 }];
  expect(getCorrectMaxBetAmount(outcomes)).toEqual([{ id: 'a', maxBet: 1.5 }]);
  expect(outcomes[0]?.maxBet).toBe(150);
});
