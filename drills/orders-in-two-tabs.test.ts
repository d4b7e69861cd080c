import { stopTestSandboxes } from '../sandbox/server/testing';
import { createDice } from './orders/dice';
import { reportFaults } from './orders/report-faults';
import { tabCases } from './orders/tab-cases';
import { startTabs } from './orders/tabs';

process.env.FLAGS ??= 'CASHOUT';

for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
afterEach(stopTestSandboxes);

it.each(Object.entries(tabCases))('reports in two tabs the right result of %s', async (name, placeOrders) => {
  const tabs = await startTabs(createDice(1));
  await placeOrders(tabs);
  await tabs.stop();
  expect(reportFaults(name, tabs.log)).toEqual([]);
});
