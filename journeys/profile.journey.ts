import type { Page } from '@playwright/test';
import { openSignedIn } from './user-actions';
import { expect, test } from './with-sandbox';

const chosen = (page: Page) => page.getByRole('radio', { checked: true });

/**
 * Draws an SVG element one and a quarter times as large, as on a phone with a fractional pixel ratio. Returns how opaque
 * the pixel is in which the drawing's left and right half meet, from 0 to 255.
 */
const readMiddle = async (svg: SVGElement) => {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(svg))}`;
  await image.decode();
  const [width, height] = [image.width * 1.25, image.height * 1.25];
  const canvas = new OffscreenCanvas(width, height).getContext('2d');
  canvas?.drawImage(image, 0, 0, width, height);
  return canvas?.getImageData(Math.floor(width / 2), Math.floor(height / 10), 1, 1).data[3];
};

const tabIcon = (page: Page) => page.locator('link[rel~="icon"]');

test('applies theme, language, app icon and the hidden balance on all pages', async ({ page, sandbox }) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const ground = () => page.evaluate(() => document.body.style.backgroundColor);
  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await tab('Sport').click();
  await tab('Profile').click();
  await expect(page.getByTestId('profile.balance.value')).toHaveText('125 000 ₸');

  await page.getByRole('button', { name: 'Appearance' }).click();
  await page.getByRole('switch', { name: 'Show balance' }).click();
  await expect(page.getByRole('switch', { name: 'Show balance' })).not.toBeChecked();
  const preview = page.getByRole('radio', { name: 'Dark' }).locator('svg').first();
  expect(await preview.evaluate(readMiddle)).toBeGreaterThan(250);
  await page.getByRole('radio', { name: 'Light' }).click();
  await expect(chosen(page).first()).toHaveAccessibleName('Light');
  expect(await ground()).toBe('rgb(255, 255, 255)');
  await page.getByRole('radio').last().click();
  await expect(tabIcon(page)).toHaveAttribute('href', /ic_launcher3/);

  // Select Uzbek, but delay its texts. Until they arrive, the app stays in English, and the user can select English
  // again.
  await page.getByRole('button', { name: 'Language' }).click();
  let sendTexts = () => {};
  const textsRequested = new Promise<void>((resolve) => {
    sendTexts = resolve;
  });
  await page.route('**/*.js', async (route) => {
    await textsRequested;
    await route.continue();
  });
  await page.getByRole('radio', { name: "O'zbek" }).click();
  await expect(chosen(page)).toHaveAccessibleName(/O'zbek/);
  await page.getByRole('radio', { name: 'English' }).click();
  await expect(chosen(page)).toHaveAccessibleName(/English/);
  await page.getByRole('radio', { name: "O'zbek" }).click();
  await expect(page.getByText('Change the language')).toBeVisible();
  sendTexts();
  await expect(page.getByText("Tilni o'zgartirish")).toBeVisible();

  await page.goBack();
  await page.goBack();
  await expect(page.getByTestId('profile.balance.value')).toHaveText('***');
  await tab('Sport').click();
  // The odds of each match are in a group, whose name screen readers read in the new language.
  await expect(page.getByRole('group', { name: 'Алматы – Прага' }).first()).toBeVisible();
  await expect(page.getByTestId('header.balance').filter({ visible: true })).toHaveText('₸ ***');
  await page.reload();
  await expect(tabIcon(page)).toHaveAttribute('href', /ic_launcher3/);
  expect(await ground()).toBe('rgb(255, 255, 255)');
  await tab('Profil').click();
  await expect(page.getByTestId('profile.balance.value')).toHaveText('***');
  await page.getByRole('button', { name: 'Statistika' }).click();
  await expect(page.frameLocator('iframe').locator('html[lang="ru"][data-theme="light"]')).toBeVisible();
  await page.goBack();
  await page.getByTestId('profile.exit.button').click();
  await expect(page.getByTestId('profile.login_button.title')).toHaveText('Kirish');
  await expect(page.getByTestId('profile.balance.value')).toHaveCount(0);
});

test('shows the balance again if the server refused to store that it is hidden, also after a change of the theme', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).click();
  await page.getByRole('tab', { name: 'Profile', exact: true }).click();
  await page.getByRole('button', { name: 'Appearance' }).click();
  const sent: unknown[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PATCH') sent.push(request.postDataJSON());
  });
  sandbox.faults.add({ path: '/api/profiles/current/settings', method: 'PATCH', status: 500, times: 1 });
  await page.getByRole('switch', { name: 'Show balance' }).click();
  await expect.poll(() => sent).toEqual([{ balanceHidden: true }]);
  await page.getByRole('radio', { name: 'Light' }).click();
  await expect.poll(() => sent).toEqual([{ balanceHidden: true }, { layoutTheme: 'LIGHT' }]);
  await expect(page.getByRole('switch', { name: 'Show balance' })).toBeChecked();
});
