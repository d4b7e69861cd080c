import { signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

it('serves the pages of other companies without access to the app', async () => {
  const { address } = await startTestSandbox();
  const open = async (path: string, language: string) => {
    const response = await fetch(`${address}/partners${path}`, { headers: { 'accept-language': language } });
    expect(response.headers.get('content-security-policy')).toBe('sandbox allow-scripts allow-forms');
    return response.text();
  };
  expect(await open('/customer/action/open_chat?license_id=7', 'ru')).toContain('Поддержка');
  expect((await open('/statistics', 'en')).match(/\d+ : \d+/g)?.length).toBeGreaterThan(2);
  for (const path of [
    '/survey',
    '/sport-games?cid=1',
    '/turbo-games/aviator?user=1',
    '/turbo-demo/dice',
    '/../game-browser/',
  ]) {
    await open(path, 'en');
  }
});

it("shows pages in the app's language and theme, including payment pages", async () => {
  const sandbox = await startTestSandbox();
  const { address } = sandbox;
  const { user, headers } = signIn(sandbox);
  const appCookie = { cookie: 'app-look=kk.dark', 'accept-language': 'en' };
  const look = '<html lang="ru" data-theme="dark">';
  for (const path of ['/partners/survey', '/partners/statistics', '/profile/top-up/']) {
    expect(await (await fetch(address + path, { headers: appCookie })).text()).toContain(look);
  }
  const payment = await fetch(`${address}/api/payments`, {
    method: 'POST',
    headers: { ...headers, ...appCookie },
    body: JSON.stringify({
      accountId: user.accountId,
      methodId: 3922,
      amount: 100_000,
      successRedirectUrl: '/profile/top-up/?payment=success',
      failRedirectUrl: '/',
    }),
  });
  const { redirectUrl } = await payment.json();
  expect(await (await fetch(redirectUrl)).text()).toContain(look);
  const end = await fetch(redirectUrl, { method: 'POST', body: new URLSearchParams({ answer: 'pay' }) });
  expect(await end.text()).toContain(look);
});

it.each([
  ['License', 200],
  ['AML_Policy_uz', 200],
  ['Responsible_Gambling_kz', 200],
  ['Privacy_Policy_ru', 200],
  ['Terms_and_Conditions_undefined', 404],
])("offers documents only in the app's languages: %s", async (name, status) => {
  const { address } = await startTestSandbox();
  expect((await fetch(`${address}/content/documents/rules_quelmar/${name}.pdf`)).status).toBe(status);
});
