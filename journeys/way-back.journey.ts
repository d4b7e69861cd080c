import { expect, test } from './with-sandbox';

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
