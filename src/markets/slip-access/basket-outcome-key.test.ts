import type { OutcomeParameter } from '@/api/models/odds';
import { getBasketOutcomeKey } from './basket-outcome-key';

const value: OutcomeParameter = { type: 'PARAMETER_VALUE', value: '2.5' };
const half: OutcomeParameter = { type: 'PARAMETER_HALF_NUMBER', value: '1' };

it.each([
  [[value, half], 'E1001---O17---PPARAMETER_HALF_NUMBER-1-PARAMETER_VALUE-2.5'],
  [[half, value], 'E1001---O17---PPARAMETER_HALF_NUMBER-1-PARAMETER_VALUE-2.5'],
  [undefined, 'E1001---O17---P'],
])('builds the key of an outcome with parameters %j', (parameters, key) => {
  expect(getBasketOutcomeKey({ event: { id: 1001 }, probability: { outcomeTypeId: 17, parameters } })).toBe(
    key,
  );
});
