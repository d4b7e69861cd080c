import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import { getOutcomeOddStyle, useTitleMergedColumns } from './unused-merged-columns';

it.each([
  ['Home by', 'PARAMETER_WINNING_MARGIN', 'Home by 2'],
  ['Home by', 'PARAMETER_EXACT_GOALS', 'Home by'],
  [' ', 'PARAMETER_EXACT_GOALS', '2'],
  ['', 'PARAMETER_VALUE', undefined],
])('returns the column title for "%s" with a %s', (name, type, title) => {
  const outcome = { outcomeTypeData: { name }, parameters: [{ type, value: '2' }] };
  expect(useTitleMergedColumns(outcome as EventProbabilityOutcome)).toBe(title);
});

it('divides the screen width between the columns', () => {
  const { K1Template, H2Template, SK3Template, G2Template } = getOutcomeOddStyle;
  expect([K1Template, H2Template, SK3Template, G2Template].map((style) => style?.width)).toEqual([
    718,
    357,
    710 / 3,
    undefined,
  ]);
});
