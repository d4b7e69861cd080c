import type { Page } from '@playwright/test';
import { swipe } from './user-actions';
import { expect, test } from './with-sandbox';

const open = (page: Page) => {
  const get = (role: 'tab' | 'button') => (name: string) => page.getByRole(role, { name, exact: true });
  return {
    tab: get('tab'),
    button: get('button'),
    event: (name: string) => page.getByRole('link', { name }),
    start: async () => {
      await page.goto('/');
      await get('tab')('Sport').click();
    },
  };
};

test.describe('with matches of many kinds', () => {
  test.use({ scenario: 'cases' });

  test('opens a live match in three taps, and returns to the same position in the list', async ({ page }) => {
    const { start, tab, button, event } = open(page);
    await start();
    const match = event('Genoa – Cork');
    // Wait until the list accepts clicks, because each failed attempt to click would scroll it.
    await match.click({ trial: true });
    const box = await match.boundingBox();
    await match.click();
    await expect(tab('Live')).toBeHidden();
    await page.goBack();
    expect(await match.boundingBox()).toEqual(box);

    await tab('Tennis').click();
    await expect(event('Uvald A. – Ferlin M.')).toBeVisible();
    await tab('Sports').click();
    await expect(button('Beacon Cup 3')).toBeVisible();
    await tab('Live').click();
    await expect(event('Uvald A. – Ferlin M.')).toBeVisible();
    await tab('Football').click();
    expect(await match.boundingBox()).toEqual(box);
  });

  test('keeps the tournament of a page when another tab shows a different one', async ({ page }) => {
    const { tab, button, event } = open(page);
    await page.goto('/');
    await button('Search events and championships').click();
    await page.getByRole('textbox').fill('beacon');
    await page.getByRole('link', { name: 'Beacon Cup' }).click();
    await tab('Sport').click();
    await tab('Sports').click();
    await button('Harbour Cup 1').click();
    await expect(event('Aarhus – Palermo')).toBeVisible();

    // Go back from the Harbour Cup to the list of tournaments, then to the live matches, then to the Beacon Cup.
    for (let step = 0; step < 3; step += 1) await page.goBack();
    await expect(event('Vienna – Seville')).toBeVisible();
    await expect(event('Aarhus – Palermo')).toBeHidden();
  });

  test('changes the sport with each quick swipe', async ({ page }) => {
    const { start, tab, event } = open(page);
    await start();
    await expect(event('Genoa – Cork')).toBeVisible();
    for (const sport of ['Tennis', 'Basketball', 'Ice hockey']) {
      // Repeat the swipe until it works, because a busy browser sometimes loses a quick gesture.
      await expect(async () => {
        await swipe(page, { from: 330, to: 90, y: 500 });
        await expect(tab(sport)).toHaveAttribute('aria-selected', 'true', { timeout: 10_000 });
      }).toPass();
    }
  });

  test('presses nothing when the user drags the mouse from an odd to change the sport', async ({ page }) => {
    const { start, tab, event } = open(page);
    await start();
    await expect(event('Genoa – Cork')).toBeVisible();
    const odd = page
      .getByRole('button', { name: /^W2 \d/ })
      .filter({ visible: true })
      .first();
    await odd.hover();
    await page.mouse.down();
    await page.mouse.move(60, (await odd.boundingBox())?.y ?? 0, { steps: 10 });
    await page.mouse.up();
    await expect(tab('Tennis')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('Authorize please')).toBeHidden();
  });

  test("moves the keyboard's focus from the bottom bar to the visible list", async ({ page }) => {
    const { start, tab, event } = open(page);
    await start();
    await expect(event('Genoa – Cork')).toBeVisible();
    await tab('Home').focus();
    await page.keyboard.press('Shift+Tab');
    await expect(page.locator(':focus')).toBeVisible();
    await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0);
  });

  test('stays on the same page while the connection is lost', async ({ page, context }) => {
    const { start, tab, button, event } = open(page);
    await start();
    await tab('Sports').click();
    await button('Beacon Cup 3').click();
    await event('Vienna – Seville').click();
    const notice = page.getByRole('heading', { name: 'No internet connection' });
    await context.setOffline(true);
    await expect(notice).toBeVisible();
    await context.setOffline(false);
    await expect(notice).toBeHidden();
    await page.goBack();
    await expect(event('Vienna – Seville')).toBeVisible();
  });

  test('applies filters, and offers to reset them if nothing is left', async ({ page }) => {
    const { start, tab, button } = open(page);
    await start();
    await tab('Sports').click();
    await expect(button('Backyard League 1')).toBeVisible();
    await button('Top').click();
    await expect(button('Backyard League 1')).toBeHidden();

    await tab('Boxing').click();
    await button('Reset').click();
    await expect(button('Reset')).toBeHidden();
    await tab('Football').click();
    await expect(button('Backyard League 1')).toBeVisible();
  });

  test('shows an error instead of an empty list if the server fails, then loads the list without a press', async ({
    page,
    sandbox,
  }) => {
    const { start, tab, event } = open(page);
    await start();
    await expect(event('Genoa – Cork')).toBeVisible();
    sandbox.faults.add({ path: '/api/events', status: 503 });
    await tab('Tennis').click();
    // The message may exist twice, because the app also renders the list of the next sport, which isn't visible.
    await expect(page.getByText('The service is unavailable').first()).toBeInViewport();
    sandbox.faults.clear();
    await expect(event('Uvald A. – Ferlin M.')).toBeVisible();
  });
});

test.describe('before the first match of the day', () => {
  test.use({ scenario: 'nothing-live' });

  test('offers upcoming sports, and live matches as soon as they start', async ({ page, sandbox }) => {
    const { start, tab, button } = open(page);
    await start();
    await expect(page.getByText('No events match your parameters')).toBeVisible();
    await tab('Tennis').click();
    await expect(tab('Sports')).toHaveAttribute('aria-selected', 'true');
    await expect(button('Lighthouse Cup 6')).toBeVisible();

    await tab('Live').click();
    sandbox.clock.advance(45 * 60_000);
    await expect(tab('Football')).toHaveAttribute('aria-selected', 'true');
  });
});
