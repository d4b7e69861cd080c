import type { Sandbox } from '../..';
import { signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

const REDIRECT = 'http://localhost/done';

interface SignUpResult {
  page?: string;
  address?: string;
}

describe('sign-up and password recovery', () => {
  let sandbox: Sandbox;
  beforeEach(async () => {
    sandbox = await startTestSandbox();
  });

  /** Sends a form for sign-up or password recovery to the server. */
  const submit = async (path: string, form: Record<string, string>): Promise<SignUpResult> => {
    const address = `${sandbox.address}/authorization/${path}?locale=en&redirect-url=${REDIRECT}`;
    const headers = { accept: 'application/json' };
    return (await fetch(address, { method: 'POST', headers, body: new URLSearchParams(form) })).json();
  };
  const smsIn = ({ page }: SignUpResult) => page?.match(/<output>(\d{4})<\/output>/)?.[1] ?? '';

  async function redeem(code: string) {
    const response = await fetch(`${sandbox.address}/authorization/oauth2/token`, {
      method: 'POST',
      headers: { authorization: `Basic ${btoa('quelmar:sandbox')}` },
      body: new URLSearchParams({ grant_type: 'authorization_code', code, redirect_uri: REDIRECT }),
    });
    return { status: response.status, tokens: await response.json() };
  }

  it('creates a user with an empty account, if the code is less than a minute old', async () => {
    const form = { phone: '+7 701 000-00-09', password: 'secret1' };
    const signUp = (change: object) => submit('api/fast-sign-up', { ...form, ...change });
    expect((await signUp({ phone: '8 701 000 00 01' })).page).toContain('signed up already');
    expect((await signUp({ password: 'секрет1' })).page).toContain('At least 6 Latin letters');

    const first = smsIn(await signUp({}));
    const rejected = await signUp({ code: first === '1111' ? '2222' : '1111' });
    expect(rejected.page).toContain('wrong or too old');
    expect(rejected.page).toContain(form.phone);
    sandbox.clock.advance(60_000);
    const late = await signUp({ code: first });
    expect(late.page).toContain('wrong or too old');

    const { address = '' } = await signUp({ code: smsIn(late) });
    const { tokens } = await redeem(new URL(address).searchParams.get('code') ?? '');
    const account = await fetch(`${sandbox.address}/api/accounts/default`, {
      headers: { authorization: `Bearer ${tokens.access_token}` },
    });
    expect(await account.json()).toMatchObject({ balance: 0, bonus: 0 });

    const restarted = await startTestSandbox();
    expect(restarted.sessions.refresh(tokens.refresh_token)).toBeUndefined();
  });

  it('replaces the old password and invalidates older tokens', async () => {
    const { user, request } = signIn(sandbox);
    const old = user.password;
    const { login } = user;
    const code = smsIn(await submit('ui-light/recovery', { login }));
    const tooShort = await submit('ui-light/recovery', { login, code, password: 'short' });
    expect(tooShort.page).toContain('At least 6 Latin letters');
    expect(await submit('ui-light/recovery', { login, code, password: 'brand-new' })).toEqual({
      address: REDIRECT,
    });

    expect((await request('/profiles/current')).status).toBe(401);
    expect(await submit('ui-light/login', { login, password: old })).toHaveProperty('page');
    const { address = '' } = await submit('ui-light/login', { login, password: 'brand-new' });
    const late = new URL(address).searchParams.get('code') ?? '';
    expect((await signIn(sandbox).request('/profiles/current')).status).toBe(200);
    sandbox.clock.advance(60_000);
    expect((await redeem(late)).status).toBe(400);
  });

  it('links back to the log-in page, even with an expired code', async () => {
    const search = `?locale=ru&front-state=native-dark&redirect_uri=${REDIRECT}`;
    const referer = `${sandbox.address}/authorization/oauth2/authorize${search}`;
    const response = await fetch(`${sandbox.address}/authorization/done?code=x`, { headers: { referer } });
    const page = await response.text();
    expect(page).toContain(`href="ui-light/login${search.replaceAll('&', '&amp;')}"`);
    expect(page).toContain('data-theme="dark"');
  });
});
