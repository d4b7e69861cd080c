import { stopTestSandboxes } from '../sandbox/server/testing';
import { createDice } from './orders/dice';
import { play } from './orders/play';
import { judge } from './orders/verdict';

/**
 * The same seed gives the same user and the same faults. For a long hunt, and to repeat what it has found:
 *   CASES=200 SEED=1000 npx jest --selectProjects drills drills/orders
 *   CASES=1 SEED=1017 npx jest --selectProjects drills drills/orders
 */
const { CASES = '3', SEED = '1', ALL } = process.env;
process.env.FLAGS ??= 'CASHOUT';

jest.setTimeout(36_000_000);
for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
afterEach(stopTestSandboxes);

it('tells of each order what became of it', async () => {
  const found: number[] = [];
  for (let seed = Number(SEED); seed < Number(SEED) + Number(CASES); seed++) {
    const log = await play(createDice(seed));
    const faults = judge(log.entries);
    const report = `SEED=${seed}\n${faults.map((fault) => `  FAULT at ${fault}\n`).join('')}${log.print()}\n`;
    if (faults.length > 0) found.push(seed);
    // A long hunt may be stopped, and Jest itself tells only at the end.
    if (ALL || faults.length > 0) process.stdout.write(`${report}\n`);
  }
  expect(found).toEqual([]);
});
