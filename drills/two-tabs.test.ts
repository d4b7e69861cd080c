import { stopTestSandboxes } from '../sandbox/server/testing';
import { createDice } from './orders/dice';
import { findFaults } from './orders/find-faults';
import { tabCases } from './orders/tab-cases';
import { startTabs } from './orders/tabs';

process.env.FLAGS ??= 'CASHOUT';

for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
afterEach(stopTestSandboxes);

it.each(Object.entries(tabCases))('tells in two tabs what became of %s', async (name, happen) => {
  const tabs = await startTabs(createDice(1));
  await happen(tabs);
  await tabs.stop();
  expect(findFaults(name, tabs.log)).toEqual([]);
});
