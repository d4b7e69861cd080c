import type { BrowserContext, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { askForCode, openSignedIn, typeCode } from './user-actions';
import { expect, test } from './with-sandbox';

const openTwo = async (page: Page, context: BrowserContext, sandbox: Sandbox) => {
  const accountId = sandbox.world.users()[0]?.accountId ?? '';
  const earlier = sandbox.world.cashier.withdrawals(accountId).length;
  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).tap();
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByTestId('header.balance').first()).toContainText('125 000');
  await askForCode(page);
  return { other, count: () => sandbox.world.cashier.withdrawals(accountId).length - earlier };
};

const isMade = (page: Page) => page.getByText('-1000 ₸');

const leave = (page: Page) =>
  Promise.all([
    page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/withdrawals')),
    typeCode(page),
  ]);

test('reports a withdrawal in another tab if the tab that sent it is closed', async ({
  page,
  context,
  sandbox,
}) => {
  const { other, count } = await openTwo(page, context, sandbox);
  sandbox.faults.add({ path: '/api/withdrawals', method: 'POST', delay: 3000, times: 1 });
  await leave(page);
  await page.close();
  await expect(isMade(other)).toBeVisible();
  expect(count()).toBe(1);
});

test('withdraws only once if the user repeats the withdrawal in another tab', async ({
  page,
  context,
  sandbox,
}) => {
  const { other, count } = await openTwo(page, context, sandbox);
  sandbox.faults.add({ path: '/api/withdrawals', method: 'POST', delay: 15_000, times: 1 });
  await leave(page);
  await askForCode(other);
  await expect(isMade(page)).toBeVisible();
  await expect(isMade(other)).toBeVisible();
  expect(count()).toBe(1);
});
