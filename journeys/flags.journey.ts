import { expect, test } from './with-sandbox';

test.use({ flags: 'PROFILE_MAIN=off' });

test('reads feature flags from the page', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Profile' })).toHaveCount(0);
});
