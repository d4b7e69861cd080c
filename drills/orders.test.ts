import { stopTestSandboxes } from '../sandbox/server/testing';
import { cases } from './orders/cases';
import { createDice } from './orders/dice';
import { placeRandomOrders } from './orders/random-orders';
import { reportFaults } from './orders/report-faults';
import { startSession } from './orders/session';
import { createUser, placeBetsWithCashOut } from './orders/user';

const { CASES = '1', SEED = '1' } = process.env;
process.env.FLAGS ??= 'CASHOUT';

// Allow ten hours for a test, because a search for rare faults may run overnight.
jest.setTimeout(36_000_000);
for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
afterEach(stopTestSandboxes);

it.each(Object.entries(cases))('reports the right result of %s', async (name, placeOrders) => {
  const session = await startSession(createDice(1));
  session.connection.slowReadRatio = Number.POSITIVE_INFINITY;
  placeBetsWithCashOut(session, 1);
  await placeOrders(session, createUser(session));
  await session.stop();
  expect(reportFaults(name, session.log)).toEqual([]);
});

it('reports the right result of each of many random orders', async () => {
  const failedSeeds: number[] = [];
  for (let seed = Number(SEED); seed < Number(SEED) + Number(CASES); seed++) {
    const log = await placeRandomOrders(createDice(seed));
    if (reportFaults(`SEED=${seed}`, log).length > 0) failedSeeds.push(seed);
  }
  expect(failedSeeds).toEqual([]);
});
