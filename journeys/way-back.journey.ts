import type { Page } from '@playwright/test';
import { pressBack } from './hands';
import { expect, test } from './with-sandbox';

const walkIntoSport = async (page: Page) => {
  await page.getByRole('tab', { name: 'Sport', exact: true }).tap();
  const match = page.getByText('Half 2').filter({ visible: true });
  await match.first().tap();
  await expect(page.getByText('Winning margin')).toBeVisible();
  return async () => {
    await pressBack(page);
    await expect(page.getByText('Winning margin')).toBeHidden();
    await expect(match.first()).toBeVisible();
    await expect(page.getByRole('tab', { name: 'Sport', exact: true })).toHaveAttribute(
      'aria-selected',
      'true',
    );
    await pressBack(page);
    await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  };
};

test('leads back screen by screen without a touch in between, then out', async ({ page }) => {
  await page.goto('/');
  const returnHome = await walkIntoSport(page);
  await returnHome();
  await pressBack(page);
  await expect(page).toHaveURL('about:blank');
});

test('leads back in a tab of its own too, and stays there', async ({ page, context, baseURL }) => {
  await page.setContent(`<a href="${baseURL}" target="_blank" rel="opener">Match of the day</a>`);
  const opened = context.waitForEvent('page');
  await page.getByRole('link').click();
  const tab = await opened;
  const returnHome = await walkIntoSport(tab);
  await returnHome();
  await pressBack(tab);
  await expect(tab.getByText('All events')).toBeVisible();
});

test('closes a panel first, then leads through the screens and out', async ({ page }) => {
  await page.goto('/');
  const star = page.getByRole('button', { name: 'Favorite' });
  await page.getByText('Half 2').first().click();
  await star.click();
  await expect(page.getByText('Authorize please')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Authorize please')).toBeHidden();
  await expect(star).toBeVisible();

  // A reload starts anew, wherever it finds the user.
  await page.reload();
  await expect(page.getByText('All events')).toBeVisible();
  await expect(page).toHaveURL('/');
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
