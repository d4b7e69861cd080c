import { expect, type Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';

/**
 * Presses the browser's back button. Unlike Playwright's `goBack`, this button skips pages on which the user hasn't
 * pressed anything.
 */
export const pressBack = async (page: Page) => {
  const browser = await page.context().newCDPSession(page);
  const press = { x: 0, y: 0, button: 'back', clickCount: 1 } as const;
  await browser.send('Input.dispatchMouseEvent', { ...press, type: 'mousePressed' });
  await browser.send('Input.dispatchMouseEvent', { ...press, type: 'mouseReleased' });
};

const FRAME_MS = 16;

/** Swipes sideways. `rise` is how far the finger also moves up. */
export const swipe = async (
  page: Page,
  { from, to, y, rise = 0 }: Record<'from' | 'to' | 'y', number> & { rise?: number },
) => {
  const session = await page.context().newCDPSession(page);
  const startedAt = Date.now();
  // Give the touches even times, because the app calculates the finger's speed from them. The real times on a busy
  // machine can result in a high speed in the opposite direction.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', frame: number, ...ways: number[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      timestamp: (startedAt + frame * FRAME_MS) / 1000,
      touchPoints: ways.map((way) => ({ x: from + way * (to - from), y: y - way * rise })),
    });
  await touch('touchStart', 0, 0);
  for (const frame of [1, 2, 3, 4]) await touch('touchMove', frame, frame / 4);
  await touch('touchEnd', 5);
};

/**
 * Stops the page's timers until `page.clock.resume()`, so the test decides how much time passes between two steps,
 * however busy the machine is. Call `page.clock.install()` before opening the page.
 */
export const stopTime = (page: Page) =>
  expect(async () => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 500)).toPass();

/**
 * Presses twice, as in a double tap. The page's clock is simulated, so exactly `gapMs` pass between the two presses,
 * even on a slow machine.
 */
export const pressTwice = async (page: Page, press: () => Promise<void>, gapMs: number) => {
  await stopTime(page);
  await press();
  await page.clock.runFor(gapMs);
  await press();
  await page.clock.resume();
};

/** Simulates an on-screen keyboard. It covers a part of the page without changing the page's size. */
export const showKeyboard = (page: Page, height: number) =>
  page.evaluate((keyboardHeight) => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    Object.defineProperty(viewport, 'height', {
      configurable: true,
      get: () => window.innerHeight - keyboardHeight,
    });
    viewport.dispatchEvent(new Event('resize'));
  }, height);

/**
 * Lets the page's first request for this address fail. Don't use the option `times: 1` of `page.route` for this: if the
 * page sends other requests at the same time, Playwright may lose them, and the page waits for their responses forever.
 */
export const failFirstRequest = async (page: Page, address: string | RegExp) => {
  let requests = 0;
  await page.route(address, (route) => (requests++ === 0 ? route.abort() : route.continue()));
};

/** Opens the app with a user who is signed in already: the test user with this index, by default the first one. */
export const openSignedIn = async (page: Page, { sessions, world }: Sandbox, userIndex = 0) => {
  const user = world.users()[userIndex];
  if (!user) throw new Error(`There is no test user ${userIndex}`);
  const { access_token: accessToken, refresh_token: refreshToken } = sessions.signIn(user.id);
  // The app must find the tokens in its local storage when it starts. Only a page of the same site can write them
  // there, so open a small file of this site first.
  await page.goto('/app-version.json');
  await page.evaluate(
    (kept) => {
      for (const [key, value] of Object.entries(kept)) localStorage.setItem(`app\\${key}`, value);
    },
    { accessToken: JSON.stringify(accessToken), refreshToken: JSON.stringify(refreshToken) },
  );
  await page.goto('/');
};

/** Fills in and submits the log-in form, which must be open. */
export const logIn = async (page: Page, user?: { login: string; password: string }) => {
  if (!user) throw new Error('There is no such user');
  const form = page.frameLocator('iframe').last();
  await form.getByLabel('Phone number').fill(user.login);
  await form.getByLabel('Password').fill(user.password);
  await form.getByRole('button', { name: 'Log in' }).click();
};

/** Fills in the form for a withdrawal of 1,000 ₸ to a card. Afterwards, the app waits for the SMS code. */
export const askForCode = async (page: Page) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Withdraw' }).first().click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('Bank card').last().click();
  await page.getByRole('textbox', { name: 'Card number' }).fill('4000123412341234');
  await page.getByRole('button', { name: 'Continue' }).last().click();
  await page.getByRole('textbox', { name: 'Withdrawal amount' }).fill('1000');
  await page.getByRole('button', { name: 'Withdraw funds' }).last().click();
};

export const typeCode = async (page: Page) => {
  for (const digit of [1, 2, 3, 4]) await page.getByLabel(`Confirmation ${digit}`).fill(String(digit));
};
