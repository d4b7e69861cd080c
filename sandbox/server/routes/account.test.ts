/*
 * Runs the account and profile routes over HTTP, against a sandbox that is started anew for each
 * test. `signIn` supplies a user together with a `request` function that speaks for that user, and
 * its second argument selects a different one. Some tests change the state behind the routes
 * directly, through `sandbox.world` and `sandbox.clock`, and then look at what the routes report.
 * `stopTestSandboxes` runs after each test, so a test can't rely on what an earlier one left
 * behind.
 */
import type { Sandbox } from '../..';
import { openUpdates, signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

describe('account', () => {
  let sandbox: Sandbox;
  beforeEach(async () => {
    sandbox = await startTestSandbox();
  });

  it('is only visible to its owner', async () => {
    const [first, second] = [signIn(sandbox), signIn(sandbox, 1)];
    // The id is split off because the later paths need it. The rest is compared with `toEqual`, so
    // an additional field in the response would fail the test too.
    const { id, ...money } = await (await first.request('/accounts/default')).json();
    expect(money).toEqual({
      typeId: 1,
      currencyId: 1,
      balance: 12_500_000,
      bonus: 250_000,
      reserved: 500_000,
    });
    expect(await (await second.request('/accounts/default')).json()).toMatchObject({ balance: 0 });

    // An account of someone else looks like one that doesn't exist (404), while a request without
    // a token gets 401. The path is part of the compared pair, so that a failure names it.
    for (const path of [`/accounts/${id}/updates`, `/accounts/${id}/coupons`]) {
      expect([path, (await second.request(path)).status]).toEqual([path, 404]);
      expect([path, (await fetch(`${sandbox.address}/api${path}`)).status]).toEqual([path, 401]);
    }
    const coupons = await first.request(`/accounts/${id}/coupons?apply-statuses=USED&apply-statuses=EXPIRED`);
    const statuses = (await coupons.json()).items.map(({ status }: { status: string }) => status);
    // Equal sets mean that both statuses occur and that no coupon with another status slipped
    // through.
    expect(new Set(statuses)).toEqual(new Set(['USED', 'EXPIRED']));
  });

  it('streams balance and bonus after each change, and never becomes negative', async () => {
    const { user, headers } = signIn(sandbox);
    // The stream is opened before money moves, so that the first change can't be missed.
    const nextMessage = await openUpdates(sandbox, '', `/accounts/${user.accountId}/updates`, headers);
    const move = (query: string) =>
      fetch(`${sandbox.address}/sandbox/money?login=${user.login}&${query}`, { method: 'POST' });
    // One unit more than the balance of 12,500,000 is refused. Taking exactly the balance is
    // allowed and leaves 0, which is what the next message reports.
    expect((await move('balance=-12500001')).status).toBe(400);
    expect((await move('balance=-12500000')).status).toBe(204);
    expect(await nextMessage()).toBe('{"accountUpdate":{"balance":0,"bonus":250000}}');
    sandbox.world.moveMoney(user.accountId, { bonus: 1 });
    expect(await nextMessage()).toBe('{"accountUpdate":{"balance":0,"bonus":250001}}');
    // Amounts are whole numbers, so half a unit throws instead of being rounded.
    expect(() => sandbox.world.moveMoney(user.accountId, { balance: 0.5 })).toThrow(RangeError);
  });

  it('gets a new token for each launch of a game, but only for its owner', async () => {
    const { user, request } = signIn(sandbox);
    const body = { accountId: user.accountId, gameVendor: 'CASINO' };
    const requestToken = async () =>
      (await (await request('/virtual-game-tokens', 'POST', body)).json()).token;
    expect(await requestToken()).not.toBe(await requestToken());
    const foreign = await request('/virtual-games/betgames/token', 'POST', { accountId: 'another' });
    expect(foreign.status).toBe(400);
  });
});

describe('profile', () => {
  it('is verified unless the passport number or e-mail address is refused', async () => {
    const sandbox = await startTestSandbox();
    const { user, request } = signIn(sandbox, 1);
    // The spaces around the name are intended: the response below must contain it without them.
    const form = { firstName: ' Тимур ', email: 'timur@quelmar.test', iddata: 'N1' };
    const send = async (change: object) => {
      const response = await request('/profiles/current', 'PATCH', { ...form, ...change });
      return [response.status, await response.json()];
    };
    const refusedWith = (code: string) => [400, { errors: [expect.objectContaining({ code })] }];
    expect(await send({ iddata: 'X1' })).toEqual(refusedWith('VERIFICATION_ERROR'));
    expect(await send({ email: sandbox.world.users()[0]?.email })).toEqual(refusedWith('MAIL_ALREADY_USE'));
    // Both refused requests also carried a first name and an e-mail address. A refusal must not
    // store a part of the form.
    expect(user.email).toBeUndefined();
    expect(await send({})).toMatchObject([
      200,
      { firstName: 'Тимур', iddata: 'N1', verification_status: 'PARTLY_VERIFIED' },
    ]);
    // This sends the same e-mail address again, so a user's own address must not count as already
    // taken.
    expect(await send({ controlAnswer: 'Барс', controlQuestionId: '1' })).toMatchObject([
      200,
      { verification_status: 'VERIFIED' },
    ]);
  });

  it('merges new settings and returns all of them', async () => {
    const { user, request } = signIn(await startTestSandbox());
    await request('/profiles/current/settings', 'PATCH', { layoutTheme: 'DARK' });
    // The second request leaves out the theme. `DARK` in its response shows that the first change
    // was kept.
    const response = await request('/profiles/current/settings', 'PATCH', { balanceHidden: true });
    const all = { layoutTheme: 'DARK', balanceHidden: true, clientId: user.id, userId: user.id };
    expect(await response.json()).toMatchObject(all);
    expect(await (await request('/profiles/current/settings')).json()).toMatchObject(all);
    const refused = await request('/profiles/current/settings', 'PATCH', { layoutTheme: 'PINK' });
    expect(refused.status).toBe(400);
  });

  it('changes the password if the old one is right and a captcha was solved', async () => {
    const sandbox = await startTestSandbox();
    const { user, headers } = signIn(sandbox);
    const solve = async () => (await (await fetch(`${sandbox.address}/partners/captcha-token`)).json()).token;
    // The captcha token travels twice, in the header and in the body. `body` comes last in the
    // spread, so a test can replace the old password or make the two tokens differ.
    const change = async (token: string, body: object) => {
      const response = await fetch(`${sandbox.address}/api/profiles/current/password`, {
        method: 'PUT',
        headers: { ...headers, 'x-captcha-data': JSON.stringify({ response: token }) },
        body: JSON.stringify({ oldPassword: user.password, newPassword: 'brand-new', ...body }),
      });
      return response.status === 204 ? 204 : (await response.json()).errors[0].code;
    };
    // One token is spent by the first attempt, the other stays unused until it is too old.
    const [used, old] = [await solve(), await solve()];
    expect(await change(used, { recaptchaToken: used, oldPassword: 'a guess' })).toBe(
      'INCORRECT_OLD_PASSWORD',
    );
    // The password is right this time, but the failed attempt before has already used up the
    // token.
    expect(await change(used, { recaptchaToken: used })).toBe('CAPTCHA_VERIFICATION_FAILED');
    expect(await change(await solve(), { recaptchaToken: 'another' })).toBe('CAPTCHA_VERIFICATION_FAILED');
    // Two minutes on the sandbox's clock are enough to make an unused token invalid, without any
    // real waiting.
    sandbox.clock.advance(2 * 60_000);
    expect(await change(old, { recaptchaToken: old })).toBe('CAPTCHA_VERIFICATION_FAILED');
    const fresh = await solve();
    expect(await change(fresh, { recaptchaToken: fresh })).toBe(204);
    expect(user.password).toBe('brand-new');
  });
});
