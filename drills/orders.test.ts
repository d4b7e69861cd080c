import { stopTestSandboxes } from '../sandbox/server/testing';
import { cases } from './orders/cases';
import { createUser, placeBetsForSale } from './orders/deeds';
import { createDice } from './orders/dice';
import type { Log } from './orders/log';
import { play } from './orders/play';
import { startSession } from './orders/session';
import { judge } from './orders/verdict';

/**
 * The same seed gives the same user and the same faults. For a hunt, and to repeat what it has found:
 *   CASES=10 SEED=1000 npx jest --selectProjects drills -t random drills/orders
 *   CASES=1 SEED=1017 ALL=1 npx jest --selectProjects drills -t random drills/orders
 */
const { CASES = '1', SEED = '1', ALL } = process.env;
process.env.FLAGS ??= 'CASHOUT';

jest.setTimeout(36_000_000);
for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
afterEach(stopTestSandboxes);

/** A long hunt may be stopped, and Jest itself tells only at the end. */
const findFaults = (name: string, log: Log) => {
  const faults = judge(log.entries);
  const list = faults.map((fault) => `  FAULT at ${fault}\n`).join('');
  if (ALL || faults.length > 0) process.stdout.write(`${name}\n${list}${log.print()}\n\n`);
  return faults;
};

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
