import type { Page } from '@playwright/test';
import { askForCode, logIn, openSignedIn, typeCode } from './user-actions';
import { expect, test } from './with-sandbox';

test.use({ build: { SENTRY_DNS: 'http://public@monitoring.test/1', SENTRY_ENVIRONMENT: 'journey' } });

/** Throws an error that no code catches, and rejects a promise that nobody awaits. */
const fail = (page: Page, message: string) =>
  page.evaluate((text) => {
    setTimeout(() => {
      throw new TypeError(text);
    });
    void Promise.reject(`Rejected: ${text}`);
  }, message);

test('sends errors with the version, the environment and the screen, but without secrets', async ({
  page,
  sandbox,
}) => {
  const [user] = sandbox.world.users();
  if (!user) throw new Error('There is no test user');
  const requests: string[] = [];
  const events: Record<string, unknown>[] = [];
  await page.route('http://monitoring.test/**', async (route) => {
    const request = route.request();
    const body = request.postData() ?? '';
    requests.push(`${request.url()}\n${JSON.stringify(await request.allHeaders())}\n${body}`);
    events.push(JSON.parse(body.split('\n')[2] ?? ''));
    await route.fulfill({ headers: { 'access-control-allow-origin': '*' }, json: {} });
  });

  await page.goto('/?code=secret-query');
  await page.getByRole('button', { name: 'Log in' }).click();
  await fail(page, `No response from https://login.test/token?phone=${user.login}&password=${user.password}`);
  await logIn(page, user);
  await page.getByRole('button', { name: 'Configure later' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  const tokens = await page.evaluate(() =>
    ['accessToken', 'refreshToken'].map((key) => JSON.parse(localStorage.getItem(`app\\${key}`) ?? '')),
  );
  await fail(page, `"${tokens[0]}" is not valid JSON`);
  await fail(page, `Wrong token ${tokens[1]}`);
  // Lost connections and repeated errors aren't reported.
  await fail(page, 'Failed to fetch');
  // Errors that in-app browsers cause aren't reported, either.
  await fail(page, 'Java object is gone');
  await page.evaluate(() => {
    void Promise.reject(new Error('Java exception was raised during method invocation'));
  });
  await page.evaluate(() => setInterval(() => Promise.reject('Repeated'), 100));
  await askForCode(page);
  await expect(page.getByLabel('Confirmation 1')).toBeVisible();
  await fail(page, 'Wrong amount 1000 for card 4000 1234 1234 1234');
  await typeCode(page);
  await expect(page.getByRole('dialog', { name: 'Withdrawn' })).toBeVisible();

  await expect.poll(() => events.length).toBe(9);
  const exception = { type: 'TypeError', value: 'Wrong amount … for card …' };
  expect(events).toContainEqual(
    expect.objectContaining({
      release: 'quelmar@1.0.0',
      environment: 'journey',
      transaction: 'OtpCode',
      exception: { values: [expect.objectContaining(exception)] },
    }),
  );
  const secrets = [user.login, user.password, ...tokens, 'secret-query', '1000', '4000', '1234'];
  // Leave out random ids and times, because they may contain "4000" by chance.
  const sent = requests.join('\n').replace(/"(\w+_id|timestamp)":"?[\da-f.]+/g, '');
  expect(secrets.filter((secret) => sent.includes(secret))).toEqual([]);
});

test('works without reports if an ad blocker blocks the script that sends them', async ({
  page,
  sandbox,
}) => {
  const requests: string[] = [];
  const errors: string[] = [];
  await page.route('**/fault-sender-*.js', (route) => route.abort('blockedbyclient'));
  await openSignedIn(page, sandbox);
  page.on('request', (request) => {
    if (request.isNavigationRequest() || /fault-sender/.test(request.url())) requests.push(request.url());
  });
  page.on('pageerror', ({ message }) => errors.push(message));
  const blocked = page.waitForEvent('requestfailed', (request) => /fault-sender/.test(request.url()));
  await fail(page, 'Broken');
  await blocked;
  // The page retries its own scripts after two seconds.
  await page.waitForTimeout(5000);
  expect(requests).toHaveLength(1);
  expect(errors).toEqual(['Broken', 'Broken']);
});
