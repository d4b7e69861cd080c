import type { Page } from '@playwright/test';
import { expect, test } from './with-sandbox';

// Some hours ahead of the sandbox, so that its day and the user's are two.
test.use({ scenario: 'full', timezoneId: 'Asia/Almaty' });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const title = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });

for (const flags of ['', 'NEW_RESULTS_ENDPOINT']) {
  test.describe(flags || 'as built', () => {
    test.use({ flags });

    test('looks up how a player did yesterday, and comes back to today', async ({
      page,
      context,
      sandbox,
    }) => {
      const { world } = sandbox;
      await page.clock.install({ time: world.now() });
      await page.goto('/');
      await tab(page, 'Profile').click();
      await button(page, 'Results').click();
      await expect(button(page, '16 May')).toBeVisible();
      await expect(title(page, 'Seven Hills League')).toBeVisible();
      await expect(button(page, 'Next day')).toBeDisabled();

      // A day that was chosen without a connection is there as soon as there is one.
      await context.setOffline(true);
      await button(page, 'Previous day').click();
      await expect(title(page, 'Seven Hills League')).toBeHidden();
      // A shorter loss doesn't count as one.
      await page.clock.fastForward(3000);
      await context.setOffline(false);
      await expect(page.getByText('15 May 00:', { exact: false }).first()).toBeVisible();
      // The search that is left empty closes, and the tabs move, but not from under the finger.
      await button(page, 'Search').click();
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

      // What still narrows the list is seen at the next visit.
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
