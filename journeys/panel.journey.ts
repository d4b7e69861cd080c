import type { Page } from '@playwright/test';
import { expect, test } from './with-sandbox';

/** A keyboard on the screen leaves the page its size and covers a part of it. */
const showKeyboard = (page: Page, height: number) =>
  page.evaluate((keyboardHeight) => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    Object.defineProperty(viewport, 'height', {
      configurable: true,
      get: () => window.innerHeight - keyboardHeight,
    });
    viewport.dispatchEvent(new Event('resize'));
  }, height);

test('keeps a panel above the keyboard, and scrolls it where it doesn’t fit', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Half 2').first().tap();
  await page.getByRole('button', { name: 'Favorite' }).tap();
  const panel = page.getByRole('dialog');
  const lastButton = panel.getByRole('button').last();
  await expect(lastButton).toBeInViewport({ ratio: 1 });

  const lowerEnd = async () => {
    const box = await lastButton.boundingBox();
    return box ? box.y + box.height : Number.NaN;
  };
  await showKeyboard(page, 350);
  await expect.poll(lowerEnd).toBeLessThan(844 - 350);

  await page.setViewportSize({ width: 390, height: 560 });
  await showKeyboard(page, 350);
  await lastButton.hover();
  await expect.poll(lowerEnd).toBeLessThan(560 - 350);
  await page.keyboard.press('Escape');
  await expect(panel).toBeHidden();
});
