import { stopTestSandboxes } from '../sandbox/server/testing';
import { cases } from './orders/cases';
import { createUser, placeBetsForSale } from './orders/deeds';
import { createDice } from './orders/dice';
import { findFaults } from './orders/find-faults';
import { play } from './orders/play';
import { startSession } from './orders/session';

/**
 * The same seed gives the same user and the same faults. For a hunt, and to repeat what it has found:
 *   CASES=10 SEED=1000 npx jest --selectProjects drills -t random drills/orders
 *   CASES=1 SEED=1017 ALL=1 npx jest --selectProjects drills -t random drills/orders
 */
const { CASES = '1', SEED = '1' } = process.env;
process.env.FLAGS ??= 'CASHOUT';

jest.setTimeout(36_000_000);
for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
afterEach(stopTestSandboxes);

it.each(Object.entries(cases))('tells what became of %s', async (name, happen) => {
  const session = await startSession(createDice(1));
  session.connection.slowReads = Number.POSITIVE_INFINITY;
  placeBetsForSale(session, 1);
  await happen(session, createUser(session));
  await session.stop();
  expect(findFaults(name, session.log)).toEqual([]);
});

it('tells what became of each of many random orders', async () => {
  const found: number[] = [];
  for (let seed = Number(SEED); seed < Number(SEED) + Number(CASES); seed++) {
    const log = await play(createDice(seed));
    if (findFaults(`SEED=${seed}`, log).length > 0) found.push(seed);
  }
  expect(found).toEqual([]);
});
