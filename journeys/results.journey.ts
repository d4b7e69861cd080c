import type { Page } from '@playwright/test';
import { expect, test } from './with-sandbox';

// Use a time zone in which each day starts some hours earlier than on the server.
test.use({ scenario: 'full', timezoneId: 'Asia/Almaty' });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const title = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });

for (const flags of ['', 'NEW_RESULTS_ENDPOINT']) {
  test.describe(flags || 'with the older endpoint', () => {
    test.use({ flags });

    test("finds yesterday's result of a player, and returns to today", async ({ page, context, sandbox }) => {
      const { world } = sandbox;
      await page.clock.install({ time: world.now() });
      await page.goto('/');
      await tab(page, 'Profile').click();
      await button(page, 'Results').click();
      await expect(button(page, '16 May')).toBeVisible();
      await expect(title(page, 'Seven Hills League')).toBeVisible();
      await expect(button(page, 'Next day')).toBeDisabled();

      // If the user selects another day without a connection, the app must load its results when the connection
      // returns.
      await context.setOffline(true);
      await button(page, 'Previous day').click();
      await expect(title(page, 'Seven Hills League')).toBeHidden();
      // Wait three seconds, because the app ignores shorter interruptions of the connection.
      await page.clock.fastForward(3000);
      await context.setOffline(false);
      await expect(page.getByText('15 May 00:', { exact: false }).first()).toBeVisible();
      await button(page, 'Search').click();
      // A tap on a sport must select it, although the tap also closes the empty search field.
      await tab(page, 'Tennis').tap();
      await expect(page.getByRole('textbox')).toBeHidden();
      await expect(title(page, 'Steppe Open. Men')).toBeVisible();

      const yesterday = {
        scheduledFrom: Date.parse('2026-05-15T00:00+05:00'),
        scheduledTo: Date.parse('2026-05-15T23:59+05:00'),
      };
      const [id = 0] = world.results.find({ ...yesterday, sportIds: [101] }, 'en').slice(-1);
      const [player, opponent] = world.results.record(id, 'en')?.competitors ?? [];
      await button(page, 'Search').click();
      await page.keyboard.type(player?.name.toUpperCase() ?? '');
      await expect(page.getByText(opponent?.name ?? '', { exact: true })).toBeVisible();
      await expect(title(page, 'Steppe Open. Men')).toBeHidden();

      // Leave the results and open them again. The search field must still contain the typed name.
      await button(page, 'Back').click();
      await button(page, 'Results').click();
      await expect(page.getByRole('textbox')).toHaveValue(player?.name.toUpperCase() ?? '');
      await button(page, 'Cancel').click();
      await expect(title(page, 'Steppe Open. Men')).toBeVisible();
      await button(page, 'Next day').click();
      await expect(button(page, '16 May')).toBeVisible();
      await expect(button(page, 'Next day')).toBeDisabled();
      await expect(tab(page, 'Tennis')).toHaveAttribute('aria-selected', 'true');
      await expect(title(page, 'Steppe Open. Men')).toBeVisible();
    });
  });
}

test('shows the scores of all nine innings of a match on a narrow phone', async ({
  page,
  sandbox: { world },
}) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await page.clock.install({ time: world.now() });
  await page.route('**/api/event-results?*', async (route) => {
    const response = await route.fetch();
    const { items } = await response.json();
    const scoresByPeriod = Array.from({ length: 9 }, (_, homeScore) => ({ homeScore, awayScore: 0 }));
    for (const { basicStatistics } of items) Object.assign(basicStatistics ?? {}, { scoresByPeriod });
    await route.fulfill({ response, json: { items } });
  });
  await page.goto('/');
  await tab(page, 'Profile').click();
  await button(page, 'Results').click();
  const scores = page.getByText('8:0)').first();
  const { x = 0, width = 0 } = (await scores.boundingBox()) ?? {};
  expect(x + width).toBeLessThanOrEqual(344);
  expect(await scores.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});
