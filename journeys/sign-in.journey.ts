import type { Page } from '@playwright/test';
import { logIn, openSignedIn, pressBack } from './user-actions';
import { expect, test } from './with-sandbox';

const balance = (page: Page) => page.getByTestId('header.balance').filter({ visible: true });
const star = (page: Page, name: string) =>
  page.getByTestId('event.header').getByRole('button', { name, exact: true });

test('logs in from a pressed odd after a wrong password, and follows the balance', async ({
  page,
  context,
  sandbox,
}) => {
  const [user] = sandbox.world.users();
  const accountId = user?.accountId ?? '';
  await page.goto('/');
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await tab('Sport').click();
  await page.getByRole('button', { name: /^W1/ }).filter({ visible: true }).first().click();
  // Without a connection, the log-in page can't be loaded. It appears as soon as the connection returns.
  await context.setOffline(true);
  await Promise.all([
    page.waitForEvent('requestfailed', (request) => request.url().includes('/oauth2/authorize')),
    page.getByRole('dialog', { name: 'Authorize please' }).getByRole('button', { name: 'Log in' }).click(),
  ]);
  await context.setOffline(false);

  await logIn(page, user && { ...user, password: 'wrong' });
  const form = page.frameLocator('iframe');
  await expect(form.getByText('Wrong phone number or password')).toBeVisible();
  await expect(form.getByLabel('Phone number')).toHaveValue(user?.login ?? '');
  sandbox.faults.add({ path: '/authorization/oauth2/token', status: 500, times: 1 });
  await logIn(page, user);
  await expect(page.getByText("We couldn't log you in")).toBeVisible();
  await expect(form.getByLabel('Phone number')).toHaveValue('');
  await logIn(page, user);
  await expect(page.getByText('You have successfully logged in!')).toBeVisible();
  await expect(balance(page)).toHaveText('₸ 125 000');

  // The app may learn about the first change from a request, if the stream of balance changes wasn't open yet.
  sandbox.world.moveMoney(accountId, { balance: -50_000 });
  await expect(balance(page)).toHaveText('₸ 124 500');
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  sandbox.world.moveMoney(accountId, { balance: -50 });
  await expect(balance(page)).toHaveText('₸ 124 499,5');
  expect(requests.filter((url) => url.includes('/accounts/default'))).toEqual([]);

  await page.getByRole('button', { name: 'Configure later' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await pressBack(page);
  await expect(tab('Home')).toHaveAttribute('aria-selected', 'true');
});

test('loads the log-in page again if its server is silent, but not once the user can type', async ({
  page,
}) => {
  let requests = 0;
  // Leave the first two requests without a response, like a connection that no longer works.
  await page.route(/\/oauth2\/authorize/, (route) => {
    requests += 1;
    if (requests > 2) return route.continue();
  });
  const failure = page.getByText('Check your internet connection');
  const password = page.frameLocator('iframe').getByLabel('Password');
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Profile', exact: true }).click();
  await page.getByTestId('profile.login_button.title').click();
  await expect.poll(() => requests).toBe(1);
  await page.clock.runFor(10_000);
  await expect.poll(() => requests).toBe(2);
  await page.clock.runFor(5000);
  await expect(failure).toBeVisible();
  await page.clock.runFor(30_000);
  await password.fill('secret');
  await expect(failure).toBeHidden();
  await page.clock.runFor(120_000);
  await expect(password).toHaveValue('secret');
  expect(requests).toBe(3);
});

test('shows the next user no data of the previous user, even from late responses', async ({
  page,
  sandbox,
}) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  // Delay the new token, so that the user logs out before it arrives.
  sandbox.faults.add({ path: '/authorization/oauth2/token', delay: 8000, times: 1 });
  await openSignedIn(page, sandbox);
  await expect(balance(page)).toHaveText('₸ 125 000');
  await page.getByRole('button', { name: 'Configure later' }).click();
  await page.getByText('Half 2').first().click();
  await expect(star(page, 'Favorite')).toBeVisible();
  await pressBack(page);

  await tab('Profile').click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('profile.login_button.title').click();
  await logIn(page, sandbox.world.users()[1]);
  await expect(page.getByTestId('profile.balance.value')).toHaveText('0 ₸');
  await tab('Home').click();
  await page.getByText('Half 2').first().click();
  await expect(star(page, 'To favorites')).toBeVisible();
});

test('asks for the password again after a log-out, although the sign-in server remembers the user', async ({
  page,
  sandbox,
}) => {
  const [first, second] = sandbox.world.users();
  const logInButton = page.getByTestId('profile.login_button.title');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Profile', exact: true }).click();
  await logInButton.click();
  await logIn(page, first);
  await expect(page.getByTestId('profile.balance.value')).toHaveText('125 000 ₸');
  await page.getByRole('button', { name: 'Configure later' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await logInButton.click();
  await logIn(page, second);
  await expect(page.getByTestId('profile.balance.value')).toHaveText('0 ₸');
});

test('keeps the support chat of the first user, and isolates those of others', async ({ page, sandbox }) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const isChatIsolated = async () => {
    await tab('Profile').click();
    await page.getByText('LIVE support').click();
    await expect(page.frameLocator('iframe').getByRole('log')).toBeVisible();
    const isIsolated = await page.frames().at(-1)?.evaluate('credentialless');
    await pressBack(page);
    return isIsolated;
  };
  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).click();
  expect(await isChatIsolated()).toBe(false);
  await openSignedIn(page, sandbox, 1);
  await expect(balance(page)).toHaveText('₸ 0');
  expect(await isChatIsolated()).toBe(true);
  await page.getByRole('button', { name: 'Log out' }).click();
  // The next user's first visit reloads the app, which deletes the conversation.
  const reload = page.waitForEvent('load');
  await page.getByText('LIVE support').click();
  await reload;
  expect(await isChatIsolated()).toBe(true);
});

test("doesn't treat a user as a guest while the profile can't be loaded", async ({ page, sandbox }) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const logInButton = page.getByRole('button', { name: 'Log in' }).filter({ visible: true });
  sandbox.faults.add({ path: '/authorization/*', status: 500 });
  sandbox.faults.add({ path: '/api/profiles/*', status: 500 });
  await openSignedIn(page, sandbox);
  await tab('Sport').click();
  await page.getByRole('button', { name: /^W1/ }).filter({ visible: true }).first().click();
  await expect(page.getByText('Your account is still loading')).toBeVisible();
  await tab('My bets').click();
  await expect(logInButton).toHaveCount(0);
  await tab('Profile').click();
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  await expect(logInButton).toHaveCount(0);
  sandbox.faults.clear();
  await expect(page.getByTestId('profile.balance.value')).toHaveText('125 000 ₸');
});

test('keeps the user signed in if several tabs start at once, although each refresh token works only once', async ({
  page,
  context,
  sandbox,
}) => {
  const other = await context.newPage();
  // Wait until a tab has received its new access token. Otherwise, the reload below could cancel the request for the
  // token.
  const isRenewed = (tab: Page) =>
    tab.waitForResponse('**/oauth2/token').then((response) => response.finished());
  await Promise.all([openSignedIn(page, sandbox), isRenewed(page)]);
  await Promise.all([other.goto('/'), isRenewed(other)]);
  for (const tab of [page, other]) await expect(balance(tab)).toHaveText('₸ 125 000');

  sandbox.habits.refreshOnce = true;
  const statuses: number[] = [];
  await context.route('**/oauth2/token', async (route) => {
    const response = await route.fetch();
    statuses.push(response.status());
    // Delay the new access token. During this time, the tabs only have the old one, which is no longer valid.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    await route.fulfill({ response });
  });
  await Promise.all([page.reload(), other.reload()]);
  await expect.poll(() => statuses.length).toBeGreaterThan(0);
  await page.waitForTimeout(3000);
  for (const tab of [page, other]) await expect(balance(tab)).toHaveText('₸ 125 000');
  expect(new Set(statuses)).toEqual(new Set([200]));

  // Open a third tab that never releases the lock for renewing the access token, as if the browser had frozen the tab.
  const frozen = await context.newPage();
  await frozen.goto('/app-version.json');
  await frozen.evaluate(() => void navigator.locks.request('renewal', () => new Promise(() => {})));
  await page.clock.install();
  await page.reload();
  await expect(balance(page)).toHaveText('₸ 125 000');
  // Wait for a new access token in any tab. The clock advances in all tabs, and each of them may be the first to renew
  // the token.
  const renewal = context.waitForEvent('response', (response) => response.url().endsWith('/oauth2/token'));
  await page.clock.fastForward(35_000);
  expect((await renewal).status()).toBe(200);
});

declare global {
  interface Window {
    isReached: Promise<boolean>;
  }
}

/**
 * Stores in `window.isReached` whether the second tap of a double tap on "Log out" would press a button on the next
 * page.
 */
const watchLeaving = () => {
  window.isReached = new Promise((resolve) => {
    const watch = ({ clientX: x, clientY: y }: MouseEvent) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector('[data-testid="profile.greetings_block"]')) return;
        observer.disconnect();
        requestAnimationFrame(() => resolve(!!document.elementFromPoint(x, y)?.closest('[tabindex="0"]')));
      });
      observer.observe(document.body, { childList: true, subtree: true });
    };
    window.addEventListener('click', watch, { capture: true, once: true });
  });
};

test('changes the user in all tabs, and logs out everywhere when the server ends the session', async ({
  page,
  context,
  sandbox,
}) => {
  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).click();
  const other = await context.newPage();
  await other.goto('/');
  await expect(balance(other)).toHaveText('₸ 125 000');

  await page.bringToFront();
  await page.getByRole('tab', { name: 'Profile', exact: true }).click();
  await page.evaluate(watchLeaving);
  // Don't click at coordinates that were read before, because the button may move while the profile loads.
  await page.getByRole('button', { name: 'Log out' }).click({ position: { x: 40, y: 20 } });
  expect(await page.evaluate(() => window.isReached)).toBe(false);
  await expect(balance(other)).toHaveCount(0);

  await page.getByTestId('profile.login_button.title').click();
  await logIn(page, sandbox.world.users()[1]);
  await expect(balance(other)).toHaveText('₸ 0');
  await expect(page.getByTestId('profile.balance.value')).toHaveText('0 ₸');

  sandbox.sessions.revoke(sandbox.world.users()[1]?.id ?? '');
  await expect(page.getByText('Your session has ended')).toBeVisible();
  for (const tab of [page, other]) {
    await expect(tab.getByRole('button', { name: 'Log in' }).filter({ visible: true })).toHaveCount(1);
  }
});
