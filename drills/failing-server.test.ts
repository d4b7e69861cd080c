import { stopTestSandboxes } from '../sandbox/server/testing';
import { getEndpoint, startNewApp } from './new-app';
import { screens, startFullSandbox } from './user-steps';

afterEach(stopTestSandboxes);

const BALANCE = /₸.124.000/;
const MATCH = /Almaty/;
const START = 'the start';

it.each(['Home', 'live match', START])(
  'sends fewer and fewer requests to a failing server, and shows new data soon after it recovers: %s',
  async (name) => {
    const sandbox = await startFullSandbox();
    let isFailing = name === START;
    let requestCount = 0;
    const app = await startNewApp(sandbox, async (request) => {
      requestCount += 1;
      if (isFailing && request.url.includes('/api/')) return Response.json({}, { status: 500 });
      return sandbox.handleRequest(request);
    });
    await app.wait(5);
    screens[name]?.(app);
    await app.wait(5);

    // Don't count the requests that the app sent while the server was still working.
    if (!isFailing) requestCount = 0;
    isFailing = true;
    sandbox.faults.dropStreams();
    const requestsPerMinute: number[] = [];
    for (let minute = 0; minute < 10; minute++) {
      await app.wait(60);
      requestsPerMinute.push(requestCount);
      requestCount = 0;
    }
    const [first = 0, , ...later] = requestsPerMinute;
    expect(Math.max(...later)).toBeLessThan(0.75 * first);

    isFailing = false;
    const before = app.texts().join();
    let after = before;
    for (let attempts = 0; attempts < 3 && !(BALANCE.test(after) && MATCH.test(after)); attempts++) {
      await app.wait(4);
      // Close the dialog that offers to set up a PIN. It opens when the user's data has loaded, and covers all screens.
      app.press('Configure later');
      await app.wait(1);
      after = app.texts().join();
    }
    expect(after).toMatch(BALANCE);
    expect(after).toMatch(MATCH);
    expect(after).not.toBe(before);
    app.stop();
  },
);

it.each(['Home', 'live match'])(
  'shows odds soon after an outage that the device does not notice: %s',
  async (name) => {
    const sandbox = await startFullSandbox();
    let isConnected = true;
    const app = await startNewApp(sandbox, (request) =>
      isConnected ? sandbox.handleRequest(request) : new Promise(() => {}),
    );
    await app.wait(5);
    app.press('Configure later');
    screens[name]?.(app);
    await app.wait(5);

    isConnected = false;
    sandbox.faults.dropStreams();
    await app.wait(17);
    expect(app.pressableOdds()).toEqual([]);
    isConnected = true;
    await app.wait(12);
    expect(app.pressableOdds()).not.toEqual([]);
    app.stop();
  },
);

it('loads matches, payment methods and withdrawals from a server that takes 12 seconds for each response', async () => {
  const sandbox = await startFullSandbox();
  const app = await startNewApp(sandbox, async (request) => {
    await new Promise((resolve) => setTimeout(resolve, 12_000));
    return sandbox.handleRequest(request);
  });
  await app.wait(30);
  app.press('Configure later');
  await app.wait(1);
  expect(app.texts()).toContain('Almaty');
  app.open('BalanceHistory');
  await app.wait(30);
  app.press('Withdrawal');
  await app.wait(30);
  expect(app.texts().join()).toMatch(/-.20.000.₸/);
  app.open('Balance', { type: 'Deposit' });
  await app.wait(1);
  expect(app.texts()).toContain('Cryptocurrency');
  app.stop();
});

/** The only request that the app doesn't repeat after a failure, because the app works without the response. */
const OPTIONAL_REQUEST = 'GET /api/captcha/providers';

it('repeats each request that fails at first', async () => {
  const sandbox = await startFullSandbox();
  const requestCounts = new Map<string, number>();
  const app = await startNewApp(sandbox, async (request) => {
    const endpoint = getEndpoint(request);
    const count = requestCounts.get(endpoint) ?? 0;
    requestCounts.set(endpoint, count + 1);
    if (request.method === 'GET' && count === 0) return Response.json({}, { status: 500 });
    return sandbox.handleRequest(request);
  });
  await app.wait(10);
  // Close the dialog that offers to set up a PIN, because it covers all screens.
  app.press('Configure later');
  for (const open of Object.values(screens)) {
    open(app);
    await app.wait(10);
  }
  const notRepeated = [...requestCounts].filter(
    ([endpoint, count]) => endpoint.startsWith('GET') && count === 1,
  );
  expect(notRepeated.map(([endpoint]) => endpoint)).toEqual([OPTIONAL_REQUEST]);
  app.stop();
});

/** Browsers send only this many requests at the same time. Further requests wait until one of these has ended. */
const BROWSER_CONNECTIONS = 6;

it('requests the first odds before a browser has used all its connections', async () => {
  const endpoints: string[] = [];
  const app = await startNewApp(await startFullSandbox(), (request) => {
    endpoints.push(getEndpoint(request));
    return new Promise(() => {});
  });
  await app.wait(1);
  expect(endpoints.slice(0, BROWSER_CONNECTIONS)).toContain('GET /api/events');
  app.stop();
});
