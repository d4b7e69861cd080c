import { openSignedIn, showKeyboard, stopTime } from './user-actions';
import { expect, test } from './with-sandbox';

test('keeps a panel above the keyboard, and lets it scroll if there is too little space', async ({
  page,
}) => {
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

/**
 * Waits until a panel opens, and returns whether one of its buttons can be pressed in the first 200 ms, or "Place bet"
 * in the first 350 ms. This would be a fault, because a tap that was meant for the screen below could press the button.
 */
const watchRisingPanel = () => {
  const isReached = (button: Element) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  return new Promise<boolean>((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector('[role=dialog]')) return;
      observer.disconnect();
      const start = performance.now();
      const measure = () => {
        const age = performance.now() - start;
        const buttons = [...document.querySelectorAll('[role=dialog] [role=button]')];
        const shielded = buttons.filter(({ textContent }) => age < 200 || textContent === 'Place bet');
        if (age > 350) resolve(false);
        else if (shielded.some(isReached)) resolve(true);
        else requestAnimationFrame(measure);
      };
      measure();
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
};

test('ignores the second tap of a double tap on an odd, which would press or close the opening panel', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).tap();
  await expect(page.getByRole('dialog')).toBeHidden();
  const isReached = page.evaluate(watchRisingPanel);
  const firstTapAt = Date.now();
  await page.getByRole('button', { name: /^W1/ }).filter({ visible: true }).first().tap();
  expect(await isReached).toBe(false);

  // Simulate a busy phone, which handles the second tap of a double tap only after the panel for the stake has opened.
  // Taps above the panel normally close it, but this one must not.
  const [x, y] = [195, 20];
  const readTarget = () =>
    page.evaluate((place) => document.elementFromPoint(...place)?.ariaLabel, [x, y] as const);
  await expect.poll(readTarget).toBe('Close');
  const browser = await page.context().newCDPSession(page);
  const timestamp = firstTapAt / 1000;
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }], timestamp });
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  const panel = page.getByRole('dialog');
  await panel.getByRole('button', { name: '1 000 ₸' }).tap();
  await expect(panel.getByLabel('Bet amount')).toHaveValue('1 000');
  await page.touchscreen.tap(x, y);
  await expect(panel).toBeHidden();
});

/**
 * Waits until the keyboard opens, and returns whether the last button of the panel can be pressed in the next 150 ms.
 */
const watchLastButton = () =>
  new Promise<boolean>((resolve) => {
    const button = [...document.querySelectorAll('[role=dialog] [role=button]')].at(-1);
    const watch = () => {
      const start = performance.now();
      const measure = () => {
        const { x = 0, y = 0, width = 0, height = 0 } = button?.getBoundingClientRect() ?? {};
        if (performance.now() - start > 150) resolve(false);
        else if (button?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) resolve(true);
        else requestAnimationFrame(measure);
      };
      requestAnimationFrame(measure);
    };
    window.visualViewport?.addEventListener('resize', watch, { once: true });
  });

test('ignores the second tap of a double tap on the stake, because "Place bet" moves under the finger', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).tap();
  const panel = page.getByRole('dialog');
  await expect(panel).toBeHidden();
  await page.getByRole('button', { name: /^W1/ }).filter({ visible: true }).first().tap();
  await panel.getByRole('button', { name: '1 000 ₸' }).tap();
  const isReached = page.evaluate(watchLastButton);
  await showKeyboard(page, 336);
  expect(await isReached).toBe(false);
  await panel.getByRole('button', { name: 'Place bet' }).tap();
  await expect(page.getByText('Bet successfully placed!')).toBeVisible();
});

test('closes only the upper one of a panel and the bet slip by Escape, and the first page of a deposit, but no later one', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox);
  const panel = page.getByRole('dialog');
  const closePanel = async () => {
    await expect(panel).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(panel).toBeHidden();
  };
  await closePanel();
  await page.getByRole('button', { name: /^W1/ }).filter({ visible: true }).first().click();
  await closePanel();
  await page.getByRole('button', { name: /^Bet slip/ }).click();
  await page.getByRole('button', { name: 'Clear all' }).click();
  await closePanel();
  const slip = page.getByRole('heading', { name: 'Bet slip' });
  await expect(slip).toBeVisible();
  await page.getByRole('textbox', { name: 'Bet amount' }).press('Escape');
  await expect(slip).toBeHidden();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Top up' }).last().click();
  const deposit = page.getByRole('heading', { name: 'Deposit' });
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(deposit).toBeHidden();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(deposit).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(deposit).toBeHidden();
});

test.describe('on a computer', () => {
  test.use({ hasTouch: false, viewport: { width: 1280, height: 720 } });

  test('closes a panel by a click beside the column, but not by selecting text past its edge', async ({
    page,
  }) => {
    await page.goto('/');
    await page.getByText('Half 2').first().click();
    await page.getByRole('button', { name: 'Favorite' }).click();
    const panel = page.getByRole('dialog');
    await panel.getByRole('button').last().hover();
    await page.mouse.down();
    await page.mouse.move(10, 10);
    await page.mouse.up();
    // Closing would take less than this time.
    await page.waitForTimeout(1000);
    await expect(panel).toBeVisible();
    await page.mouse.click(10, 10);
    await expect(panel).toBeHidden();
  });

  test('doesn’t scroll the list behind a panel, but scrolls it by the space bar as soon as the panel has closed', async ({
    page,
    sandbox,
  }) => {
    await page.clock.install();
    await openSignedIn(page, sandbox);
    await page.getByRole('button', { name: 'Configure later' }).click();
    await page.getByRole('link', { name: /^Almaty – Prague/ }).click();
    const odd = page.getByRole('button', { name: /^X \d/ });
    const readTop = async () => (await odd.boundingBox())?.y ?? 0;
    await odd.click();
    const panel = page.getByRole('dialog');
    await expect(panel).toBeVisible();
    const top = await readTop();
    for (const x of [10, 640]) {
      await page.mouse.move(x, 60);
      await page.mouse.wheel(0, 50);
    }
    // Stop the time, because an invisible area covers the list only for a moment after the panel has closed.
    await stopTime(page);
    await page.keyboard.press('Escape');
    while (await panel.isVisible()) await page.clock.runFor(20);
    // The focus returns to the odd in the next frame.
    await page.clock.runFor(20);
    await expect(odd).toBeFocused();
    expect(await readTop()).toBe(top);
    await page.keyboard.press(' ');
    expect(await readTop()).toBeLessThan(top);
  });
});
