import type { PaymentMethodRecord, Sandbox } from '../..';
import { signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

const MINUTE = 60_000;
const [CARD, WALLET, PHONE, LITECOIN] = [3922, 3941, 4028, 3951];
const CARD_OUT = 3931;
const BANK_ACCOUNT = 4043;
const [TERMINAL, TONCOIN] = [4101, 4102];
const back = (end: string) => `http://localhost/profile/top-up/?payment=${end}`;

/** Simulate no matches, so that the tests can skip hours quickly, and let the user's token last that long. */
const options = { scenario: 'empty', habits: { tokenLifetime: 24 * 3600 } } as const;

/** Signs in a user. Returns functions that send the same payment requests as the app. */
async function start(userIndex = 0, given?: Sandbox) {
  const sandbox = given ?? (await startTestSandbox(options));
  const { user, request } = signIn(sandbox, userIndex);
  const { accountId } = user;
  const money = () => {
    const { balance = 0, reserved = 0 } = sandbox.world.account(accountId) ?? {};
    return { balance, reserved };
  };
  const readItems = async (path: string) => (await (await request(path)).json()).items;

  const open = (amount: number, methodId = CARD, more = {}) => {
    const addresses = { successRedirectUrl: back('success'), failRedirectUrl: back('canceled') };
    return request('/payments', 'POST', { amount, accountId, methodId, ...addresses, ...more });
  };
  const openPage = async (amount: number, methodId = CARD): Promise<string> => {
    const { redirectUrl, postUrl } = await (await open(amount, methodId)).json();
    return redirectUrl ?? postUrl;
  };
  /**
   * Sends the request that a payment page sends when the user pays or cancels. Returns the address that the page opens
   * next.
   */
  const press = async (page: string, answer: 'pay' | 'cancel') => {
    const headers = { accept: 'application/json' };
    const body = new URLSearchParams({ answer });
    return (await (await fetch(page, { method: 'POST', headers, body })).json()).address;
  };

  const bodyOf = (amount: number, card = '4000123412341234') =>
    JSON.stringify({ amount, accountId, methodId: CARD_OUT, parameters: { card_number: card } });
  const askCode = (requestBody: string) =>
    request('/verifications', 'POST', { requestBody, type: 'WITHDRAWAL', provider: 'SMS_CODE' });
  const token = sandbox.sessions.signIn(user.id).access_token;
  const withdraw = (body: string, id: string, code = '1234') =>
    fetch(`${sandbox.address}/api/withdrawals`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}`, 'verification-id': id, 'verification-code': code },
      body,
    });
  const codeOf = async (response: Response) =>
    response.ok ? 'done' : (await response.json()).errors[0].code;
  const page = { open, openPage, press };
  return {
    ...sandbox,
    sandbox,
    accountId,
    request,
    money,
    readItems,
    ...page,
    bodyOf,
    askCode,
    withdraw,
    codeOf,
  };
}

it('keeps each balance equal to deposits minus withdrawals, whatever fails', async () => {
  const first = await start();
  const second = await start(2, first.sandbox);
  const { clock, faults } = first;
  for (const { user, least } of [
    { user: first, least: 50_000 },
    { user: second, least: 100 },
  ]) {
    let expected = user.money().balance;
    const pages: string[] = [];
    const paid: number[] = [];
    for (let round = 0; round < 150; round += 1) {
      const amount = least + round * 101;
      const page = await user.openPage(amount, [CARD, WALLET, PHONE][round % 3]);
      pages.push(page);
      const way = round % 5;
      if (way === 0) await user.press(page, 'cancel');
      if (way === 1) clock.advance(5 * MINUTE);
      if (way === 2) faults.add({ path: '/partners/payments/*', cut: true, times: 1 });
      if (way > 1) paid.push(amount);
      await user.press(page, 'pay').catch(() => undefined);
      await Promise.all([user.press(page, 'pay'), user.press(page, 'cancel')]);

      const sum = 2 * least + round * 7;
      const body = user.bodyOf(sum, round % 4 === 3 ? '4000123412340000' : undefined);
      const { id } = await (await user.askCode(body)).json();
      if (round % 4 === 0) await user.withdraw(body, id, '4321');
      if (round % 4 === 1) faults.add({ path: '/api/withdrawals', method: 'POST', cut: true, times: 1 });
      const sent = [user.withdraw(body, id), user.withdraw(body, id)];
      await Promise.allSettled(sent.map(async (response) => (await response).text()));
      if (round % 4 !== 3) expected -= sum;
    }
    expected += paid.reduce((sum, amount) => sum + amount, 0);
    clock.advance(2 * MINUTE);
    expect(user.money()).toEqual({ balance: expected, reserved: 0 });
    for (const page of pages) await user.press(page, 'pay');
    clock.advance(MINUTE);
    expect(user.money().balance).toBe(expected);

    const listed: { amount: number }[] = await user.readItems('/payments');
    expect(listed.slice(0, paid.length).map(({ amount }) => amount)).toEqual(paid.toReversed());
    expect(await user.readItems('/withdrawals?statuses=IN_PROGRESS')).toEqual([]);
  }
});

describe('payment methods', () => {
  it("have limits in the account's currency and names in the requested language", async () => {
    const first = await start();
    const dollars = await start(2, first.sandbox);
    const limitsOf = async ({ readItems }: typeof first, path: string) => {
      const methods: PaymentMethodRecord[] = await readItems(path);
      const { minPayment, maxPayment, minWithdraw, maxWithdraw } = methods[0]?.currencyList[0] ?? {};
      return [minPayment, maxPayment, minWithdraw, maxWithdraw];
    };
    expect(await limitsOf(first, '/payments/methods')).toEqual([50_000, 30_000_000, 100_000, 50_000_000]);
    expect(await limitsOf(dollars, '/withdrawals/methods')).toEqual([100, 60_000, 200, 100_000]);
    expect((await first.readItems('/payment-method-groups?locale=ru'))[0].name).toBe('Банковские карты');
    expect((await first.request('/payments/methods?account-id=1')).status).toBe(404);
  });

  it("refuse amounts outside their limits and other users' accounts", async () => {
    const { open } = await start();
    const statusOf = async (...order: Parameters<typeof open>) => (await open(...order)).status;
    expect(await statusOf(50_000)).toBe(200);
    expect(await statusOf(0, LITECOIN)).toBe(200);
    expect(await statusOf(30_000_001, BANK_ACCOUNT)).toBe(200);
    const wrong: Parameters<typeof open>[] = [
      [49_999],
      [30_000_001],
      [50_000.5],
      [50_000, 1],
      [50_000, 3973],
      [50_000, CARD, { accountId: '90002' }],
      [50_000, CARD, { successRedirectUrl: 'javascript:alert(1)' }],
    ];
    for (const order of wrong) expect([order, await statusOf(...order)]).toEqual([order, 400]);
  });
});

describe('payment page', () => {
  it('escapes the description, and has no access to the app', async () => {
    const { open } = await start();
    const { postUrl, parameters } = await (await open(100_000, WALLET)).json();
    const body = new URLSearchParams({ [parameters[0].name]: "<top-up & 'gift'>" });
    const response = await fetch(postUrl, { method: 'POST', body });
    expect(response.headers.get('content-security-policy')).toBe('sandbox allow-scripts allow-forms');
    const page = await response.text();
    expect(page).toContain('&lt;top-up &amp; &#39;gift&#39;&gt;');
    expect(page).toContain('1,025.00 ₸');
  });

  it('waits for the bank, which pays even if the page is closed', async () => {
    const { clock, openPage, press, money } = await start();
    const before = money().balance;
    const page = await openPage(100_000, PHONE);
    expect(await press(page, 'pay')).toBeUndefined();
    expect(money().balance).toBe(before);
    clock.advance(20_000);
    expect(money().balance).toBe(before + 100_000);
    expect(await press(page, 'cancel')).toBe(back('success'));
    const returned = await fetch(`${new URL(page).origin}/profile/top-up/?payment=success`);
    expect(await returned.text()).toContain('One moment');
  });
});

it('gives the user a code for a cash terminal, and receives the money a minute later', async () => {
  const { clock, open, money } = await start();
  const before = money().balance;
  const { redirectUrl, parameters } = await (await open(100_000, TERMINAL)).json();
  expect([redirectUrl, parameters]).toEqual([
    undefined,
    [expect.objectContaining({ value: expect.stringMatching(/^\d{8}$/) })],
  ]);
  expect(money().balance).toBe(before);
  clock.advance(MINUTE);
  expect(money().balance).toBe(before + 100_000);
});

it('lists a deposit that the bank is checking, which arrives after ten minutes', async () => {
  const sandbox = await startTestSandbox({ ...options, scenario: 'cases' });
  const { clock, readItems, money } = await start(0, sandbox);
  const before = money().balance;
  const [pending] = await readItems('/payments');
  expect(pending.status).toBe('IN_PROGRESS');
  clock.advance(10 * MINUTE);
  expect((await readItems('/payments'))[0]).toEqual({ ...pending, status: 'SUCCESS' });
  expect(money().balance).toBe(before + pending.amount);
});

describe('withdrawal code', () => {
  it('confirms one withdrawal only, within five attempts and five minutes', async () => {
    const { world, clock, accountId, bodyOf, askCode, withdraw, codeOf, money } = await start();
    const body = bodyOf(4_000_000);
    const readId = async (text = body) => (await (await askCode(text)).json()).id;
    const wrong = 'INCORRECT_VALIDATION_CODE';

    const id = await readId();
    clock.advance(20_000);
    const early = await askCode(body);
    expect([early.status, early.headers.get('retry-after'), await early.json()]).toEqual([429, '40', {}]);
    expect(await codeOf(await withdraw(bodyOf(4_000_001), id))).toBe(wrong);
    for (let tries = 0; tries < 4; tries += 1)
      expect(await codeOf(await withdraw(body, id, '1111'))).toBe(wrong);
    expect(await codeOf(await withdraw(body, id))).toBe(wrong);

    const late = await readId();
    clock.advance(5 * MINUTE);
    expect(await codeOf(await withdraw(body, late))).toBe(wrong);

    const good = await readId();
    const all = money().balance;
    world.moveMoney(accountId, { balance: 3_999_999 - all });
    expect(await codeOf(await withdraw(body, good))).toBe('BETS_INSUFFICIENT_BALANCE');
    expect(await codeOf(await askCode(body))).toBe('BETS_INSUFFICIENT_BALANCE');
    world.moveMoney(accountId, { balance: all - 3_999_999 });
    const { balance, reserved } = money();
    expect(await codeOf(await withdraw(body, good))).toBe('done');
    expect(money()).toEqual({ balance: balance - 4_000_000, reserved: reserved + 4_000_000 });
    expect(await codeOf(await withdraw(body, good))).toBe(wrong);
    clock.advance(MINUTE);
    expect(money()).toEqual({ balance: balance - 4_000_000, reserved });
  });
});

it.each([
  [CARD_OUT, { card_number: '4000123412341234' }, 'done'],
  [CARD_OUT, { card_number: 'abc' }, 'INVALID_REQUEST'],
  [CARD_OUT, { card_number: '400012341234123' }, 'INVALID_REQUEST'],
  [PHONE, { phone: '+7 (701) 123-45-67' }, 'done'],
  [PHONE, { phone: '+7 (701) 12' }, 'INVALID_REQUEST'],
  [BANK_ACCOUNT, { iban: 'KZ86125KZT5004100100' }, 'done'],
  [BANK_ACCOUNT, { iban: '4000123412341234' }, 'INVALID_REQUEST'],
  [TONCOIN, { address: 'UQx5', memo: '104' }, 'done'],
  [TONCOIN, { address: 'UQx5' }, 'INVALID_REQUEST'],
])('responds to a withdrawal by method %s to %j with: %s', async (methodId, parameters, outcome) => {
  const { accountId, askCode, withdraw, codeOf } = await start();
  const body = JSON.stringify({ amount: 200_000, accountId, methodId, parameters });
  const sent = await askCode(body);
  const response = sent.ok ? await withdraw(body, (await sent.json()).id) : sent;
  expect(await codeOf(response)).toBe(outcome);
});
