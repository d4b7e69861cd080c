import { cases } from './orders/cases';
import { createDice } from './orders/dice';
import { placeRandomOrders } from './orders/random-orders';
import { reportFaults } from './orders/report-faults';
import { testCases } from './orders/test-cases';

const { CASES = '1', SEED = '1' } = process.env;

testCases(cases);

// Allow ten hours for a test, because a search for rare faults may run overnight.
jest.setTimeout(36_000_000);

it('reports the right result of each of many random orders', async () => {
  const failedSeeds: number[] = [];
  for (let seed = Number(SEED); seed < Number(SEED) + Number(CASES); seed++) {
    const log = await placeRandomOrders(createDice(seed));
    if (reportFaults(`SEED=${seed}`, log).length > 0) failedSeeds.push(seed);
  }
  expect(failedSeeds).toEqual([]);
});
