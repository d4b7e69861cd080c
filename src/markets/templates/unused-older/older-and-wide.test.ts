import type { CategoryMarketInfo } from '@/api/models/markets';
import { ParameterOperator, ParameterType } from '@/core/wire';
import { MainOutcomeTypes } from '@/sports-data/vocabulary';
import { layOut } from '../../testing/lay-out';
import { market, outcome } from '../../testing/market';
import {
  G2TemplateNew,
  K2TemplateNew,
  K3TemplateNew,
  LH2TemplateNew,
  LK2TemplateNew,
} from '../unused-wide/wide-templates';
import { LG2Template, LK2TemplateMobile } from './older-templates';

const winner = (code: keyof typeof MainOutcomeTypes) => {
  const named = outcome(code);
  return { ...named, outcomeTypeData: { ...named.outcomeTypeData, code: MainOutcomeTypes[code] } };
};

it.each([
  ['W1 [W1] - - W2 [W2]', K3TemplateNew, ['W1', 'W2'] as const],
  ['- - WX [WX] - -', K3TemplateNew, ['WX'] as const],
  ['- - W2_X2 [W2_X2]', K2TemplateNew, ['W2_X2'] as const],
  ['W2_X2 [W2_X2]', LK2TemplateNew, ['W2_X2'] as const],
])('keeps the columns of a winner on a wide screen: %s', (row, Template, codes) => {
  expect(layOut(Template, market('?'), codes.map(winner))).toMatchObject([{ rows: [row] }]);
});

const total = (value: string) => outcome('Goals', 'TOTAL_UNDER', { VALUE: value });

it('writes titles above the columns on a wide screen', () => {
  expect(layOut(G2TemplateNew, market('?'), [total('2.5')])).toMatchObject([{ title: ['', 'O', 'U'] }]);
  const handicap = outcome('H2', 'HANDICAP_AWAY', { VALUE: '1' });
  expect(layOut(LH2TemplateNew, market('?', { name: 'Half 1' }), [handicap])).toMatchObject([
    { title: [['Half 1'], []], rows: ['- - H2 [H2]'] },
  ]);
});

const older: CategoryMarketInfo = {
  id: 1,
  marketId: 1,
  title: 'Totals',
  templateId: '?',
  parameters: [{ type: ParameterType.Value, value: '9', operator: ParameterOperator.LessThanOrEqual }],
  appendedParameterTypes: [ParameterType.HalfNumber, ParameterType.Value],
};

it('filters and names the outcomes of a market category, and adds column titles', () => {
  const outcomes = [total('3.5'), total('91'), total('10'), outcome('Other', 'ANY', { HALF_NUMBER: '1' })];
  expect(layOut(LG2Template, older, outcomes)).toEqual([
    { title: ['Totals', 'O', 'U'], rows: ['Goals 3.5 - [U]', 'Goals 10 - [U]'] },
  ]);
});

it.each([
  ['2-3', '0-1'],
  ['3+', '5'],
  ['10', '9'],
])('sorts %s after %s', (...values) => {
  const all: CategoryMarketInfo = { ...older, parameters: [] };
  const outcomes = values.map((value) => outcome(value, 'ANY', { GOALS_RANGE: value }));
  expect(layOut(LK2TemplateMobile, all, outcomes)).toEqual([
    { title: 'Totals', rows: [`[${values[1]} ] [${values[0]} ]`] },
  ]);
});
