import { expect, test } from './with-sandbox';

const HOME_WIN = 1021;

test('live numbers follow the server, through a lost connection too', async ({ page, sandbox }) => {
  await page.goto('/');
  await expect(page.getByTestId('live-count')).toHaveText('3');
  await expect(page.getByLabel('1, 1.53')).toBeVisible();

  sandbox.world.setOdd(1001, HOME_WIN, 1.75);
  await expect(page.getByLabel('1, 1.75')).toBeVisible();

  await page.context().setOffline(true);
  await expect(page.getByText('Reconnecting')).toBeVisible();
  sandbox.clock.advance(10 * 60_000);
  await expect(page.getByTestId('live-count')).toHaveText('3');

  await page.context().setOffline(false);
  await expect(page.getByText('Live now')).toBeVisible();
  await expect(page.getByTestId('live-count')).toHaveText('4');
});
