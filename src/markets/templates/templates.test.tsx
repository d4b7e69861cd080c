import type { OutcomeTypeOrder } from '@/api/models/markets';
import { type MarketLink, OrderDirection, ParameterType } from '@/core/wire';
import type { EventProbabilityOutcome, VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';
import { layOut } from '../testing/lay-out';
import { market, outcome, typeOf } from '../testing/market';
import { getTemplate } from './templates';

const rowsOf = (info: VirtualMarketInfo, outcomes: EventProbabilityOutcome[]) =>
  layOut(getTemplate(info.outcomesGroup.renderTemplateId), info, outcomes).map(({ rows }) => rows);

const { Value } = ParameterType;

const sides = (template: string, first: MarketLink, outcomeTypeOrderedBy?: OutcomeTypeOrder) =>
  market(template, { orderedBy: { orderedOutcomeTypeIds: [typeOf(first)], outcomeTypeOrderedBy } });

const sorted = (direction: OrderDirection): OutcomeTypeOrder => ({
  schema: 'CommonOutcomeTypeOrders',
  items: [{ parameterType: Value, direction }],
});

const total = (link: 'TOTAL_OVER' | 'TOTAL_UNDER', value: string) =>
  outcome(`${link === 'TOTAL_OVER' ? 'More' : 'Less'} than ${value}`, link, { VALUE: value });
const handicap = (link: 'HANDICAP_HOME' | 'HANDICAP_AWAY', value: string, name = value) =>
  outcome(name, link, { VALUE: value });
const score = (home: string, away: string) =>
  outcome(`${home}:${away}`, 'ANY', { HOME_SCORE: home, AWAY_SCORE: away });

const totals = [
  total('TOTAL_OVER', '3.5'),
  total('TOTAL_UNDER', '3.5'),
  total('TOTAL_OVER', '10'),
  total('TOTAL_UNDER', '2.5'),
];
const handicaps = [
  handicap('HANDICAP_HOME', '0.5'),
  handicap('HANDICAP_AWAY', '-0.5'),
  handicap('HANDICAP_AWAY', '1.5'),
  handicap('HANDICAP_HOME', '-1.5'),
  handicap('HANDICAP_HOME', '0', 'home'),
  handicap('HANDICAP_AWAY', '0', 'away'),
];
const scores = [score('10', '2'), score('0', '1'), score('9', '2'), score('-1', '-1'), score('-1', '-1')];

it.each<[string, VirtualMarketInfo, EventProbabilityOutcome[], string[]]>([
  [
    'arranges the outcomes of a list in rows of two, and leaves out those without a name',
    market('K2Template'),
    ['a', '', 'b', 'c'].map((name) => outcome(name)),
    ['[a] [b]', '[c]'],
  ],
  [
    'shows each outcome of an unknown layout in its own row, and adds its side to the name',
    market('?'),
    [total('TOTAL_OVER', '3.5'), outcome('Goal in 3.5', 'NO'), outcome('Yes', 'YES'), outcome('b')],
    ['[More than 3.5 O]', '[Goal in 3.5 No]', '[Yes]', '[b]'],
  ],
  [
    'sorts totals by number, and leaves an empty cell for a missing side',
    sides('G2Template', 'TOTAL_OVER', sorted('ASC')),
    totals,
    ['Less than 2.5 - [U]', 'More than 3.5 [O] [U]', 'More than 10 [O] -'],
  ],
  [
    'shows "under" and the highest total first if the market defines this order',
    sides('G2Template', 'TOTAL_UNDER', sorted('DESC')),
    totals,
    ['More than 10 - [O]', 'Less than 3.5 [U] [O]', 'Less than 2.5 [U] -'],
  ],
  [
    'shows "yes" and "no" for the same statement in one row',
    market('G2Template'),
    [outcome('Both to score', 'NO'), outcome('Both to score', 'YES')],
    ['Both to score [Yes] [No]'],
  ],
  [
    'sorts rows with "yes" and "no" by value, whole numbers first',
    market('G2Template'),
    ['1.5', '2', '1'].map((value) => outcome(value, 'YES', { VALUE: value })),
    ['1 [Yes] -', '2 [Yes] -', '1.5 [Yes] -'],
  ],
  [
    'shows opposite handicaps in one row',
    market('H2Template'),
    [...handicaps, handicap('HANDICAP_HOME', 'x'), outcome('lineless', 'HANDICAP_HOME')],
    ['[-1.5] [1.5]', '[home] [away]', '[0.5] [-0.5]'],
  ],
  [
    'shows the away side first if the market defines this order',
    sides('H2Template', 'HANDICAP_AWAY', sorted('DESC')),
    handicaps,
    ['[1.5] [-1.5]', '[away] [home]', '[-0.5] [0.5]'],
  ],
  [
    'shows equal handicaps in one row if the market sorts both sides in the same direction',
    sides('H2Template', 'HANDICAP_HOME', {
      schema: 'OutcomeTypeSpecificOrders',
      items: (['HANDICAP_HOME', 'HANDICAP_AWAY'] as const).map((link) => ({
        outcomeTypeId: typeOf(link),
        orderedBy: [{ parameterType: Value, direction: OrderDirection.Asc }],
      })),
    }),
    [handicap('HANDICAP_HOME', '1', 'home'), handicap('HANDICAP_AWAY', '1', 'away')],
    ['[home] [away]'],
  ],
  [
    'sorts scores as numbers, and shows "Any other" among the draws',
    market('SK3Template'),
    scores,
    ['[9:2] [Any other] [0:1]', '[10:2] - -'],
  ],
  [
    'shows "Any other" in the shorter column of scores',
    market('SK2Template'),
    scores,
    ['[9:2] [0:1]', '[10:2] [Any other]'],
  ],
])('%s', (_, info, outcomes, rows) => {
  expect(rowsOf(info, outcomes)).toEqual([rows]);
});

const inGroup = (parameters: Record<string, string>) =>
  outcome(Object.values(parameters).join('/') || 'none', 'ANY', parameters);

it.each<[string, ParameterType[], OrderDirection, Record<string, string>[], string[][]]>([
  [
    'sorted by number, with a missing number last',
    [ParameterType.PeriodNumber],
    'DESC',
    [{}, { PERIOD_NUMBER: '2' }, { PERIOD_NUMBER: '10' }, { PERIOD_NUMBER: '2' }],
    [['[10]'], ['[2] [2]'], ['[none]']],
  ],
  [
    'sorted by the start of the time range',
    [ParameterType.TimeRange],
    'ASC',
    [{ TIME_RANGE: '16-30' }, { TIME_RANGE: '31+' }, { TIME_RANGE: '6-15' }],
    [['[6-15]'], ['[16-30]'], ['[31+]']],
  ],
  [
    'also if outcomes list the same parameters in different orders',
    [ParameterType.SetNumber, ParameterType.GameNumber],
    'ASC',
    [
      { SET_NUMBER: '1', GAME_NUMBER: '5' },
      { GAME_NUMBER: '5', SET_NUMBER: '1' },
    ],
    [['[1/5] [5/1]']],
  ],
])('draws one table for each group of outcomes: %s', (_, groupedBy, direction, parameters, grids) => {
  const [parameterType = Value] = groupedBy;
  const info = market('K2Template', {}, { groupedBy, groupsOrderedBy: [{ parameterType, direction }] });
  expect(rowsOf(info, parameters.map(inGroup))).toEqual(grids);
});
