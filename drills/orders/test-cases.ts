import { stopTestSandboxes } from '../../sandbox/server/testing';
import { createDice } from './dice';
import { reportFaults } from './report-faults';
import { startSession } from './session';
import { type Case, createUser, placeBetsWithCashOut } from './user';

/**
 * Adds a test for each case to the test file. Also prepares the other tests of the file: turns cash-outs on, hides the
 * app's warnings, and stops the simulated server after each test.
 */
export const testCases = (cases: Record<string, Case>) => {
  process.env.FLAGS ??= 'CASHOUT';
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
};
