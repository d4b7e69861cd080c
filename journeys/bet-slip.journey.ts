import type { Page } from '@playwright/test';
import { openSignedIn } from './hands';
import { expect, test } from './with-sandbox';

const slip = (page: Page) => page.getByRole('button', { name: /^Bet slip \(/ });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const placeBet = (page: Page) => page.getByRole('button', { name: 'Place bet' });

const openOffer = async (page: Page) => {
  await page.getByRole('button', { name: 'Configure later' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
};

test('takes a bet from the odd to its win, with another odd in between', async ({ page, sandbox }) => {
  const { world } = sandbox;
  world.freeze();
  world.setOdd(1001, 1021, 2);
  await page.addInitScript(() => localStorage.setItem('app\\coefficientStatusOnChanged', '"NEVER"'));
  await openSignedIn(page, sandbox);
  await openOffer(page);
  await page.getByRole('button', { name: 'W1 2', exact: true }).click();
  await expect(slip(page)).toHaveText(/\(1\)/);
  // Closes what offers a single bet at once.
  await page.keyboard.press('Escape');
  await slip(page).click();

  await page.getByRole('textbox').fill('1000');
  await expect(page.getByText('2000.00 ₸')).toBeVisible();
  world.setOdd(1001, 1021, 2.5);
  await placeBet(page).click();
  await expect(page.getByText('The odds for the event have changed')).toBeVisible();
  await expect(page.getByText('2500.00 ₸')).toBeVisible();
  await expect(page.getByText('125 000,00 ₸')).toBeVisible();

  await placeBet(page).dblclick();
  await expect(page.getByText('Single bet for the amount 1 000 ₸')).toBeVisible();
  await expect(page.getByText('124 000,00 ₸')).toBeVisible();
  await expect(page.getByText('Your bet slip is empty')).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  world.setEventStatus(1001, 'EVENT_ENDED');
  await expect(page.getByTestId('header.balance').filter({ visible: true })).toHaveText('₸ 126 500');
});
