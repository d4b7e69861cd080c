import { stopTestSandboxes } from '../sandbox/server/testing';
import { screens, startFullSandbox } from './full-day';
import { questionOf, startNewApp } from './new-app';

afterEach(stopTestSandboxes);

const BALANCE = /₸.124.000/;
const MATCH = /Almaty/;

it.each(['Home', 'live match', 'a start'])(
  'asks a server that fails for ten minutes less and less often, and follows it soon after: %s',
  async (place) => {
    const sandbox = await startFullSandbox();
    let isUnwell = place === 'a start';
    let asked = 0;
    const app = await startNewApp(sandbox, async (request) => {
      asked += 1;
      if (isUnwell && request.url.includes('/api/')) return Response.json({}, { status: 500 });
      return sandbox.ask(request);
    });
    await app.wait(5);
    screens[place]?.(app);
    await app.wait(5);

    // A start that has failed from its first moment counts from there.
    if (!isUnwell) asked = 0;
    isUnwell = true;
    sandbox.faults.dropStreams();
    const perMinute: number[] = [];
    for (let minute = 0; minute < 10; minute++) {
      await app.wait(60);
      perMinute.push(asked);
      asked = 0;
    }
    const [first = 0, , ...later] = perMinute;
    expect(Math.max(...later)).toBeLessThan(0.75 * first);

    isUnwell = false;
    const before = app.texts().join();
    let after = before;
    for (let tries = 0; tries < 8 && !(BALANCE.test(after) && MATCH.test(after)); tries++) {
      await app.wait(4);
      // It lies over all screens, and comes with the user.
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

/** The build says whose captcha is shown. */
const NEEDLESS = 'GET /api/captcha/providers';

it('asks again for all that a server fails to give at first', async () => {
  const sandbox = await startFullSandbox();
  const asked = new Map<string, number>();
  const app = await startNewApp(sandbox, async (request) => {
    const question = questionOf(request);
    const times = asked.get(question) ?? 0;
    asked.set(question, times + 1);
    if (request.method === 'GET' && times === 0) return Response.json({}, { status: 500 });
    return sandbox.ask(request);
  });
  await app.wait(10);
  // It lies over all screens.
  app.press('Configure later');
  for (const open of Object.values(screens)) {
    open(app);
    await app.wait(10);
  }
  const missing = [...asked].filter(([question, times]) => question.startsWith('GET') && times === 1);
  expect(missing.map(([question]) => question)).toEqual([NEEDLESS]);
  app.stop();
});

/** More requests wait in a browser until one of these has its answer. */
const CONNECTIONS = 6;

it('asks for the first odds while a browser still has a connection for them', async () => {
  const asked: string[] = [];
  const app = await startNewApp(await startFullSandbox(), (request) => {
    asked.push(questionOf(request));
    return new Promise(() => {});
  });
  await app.wait(1);
  expect(asked.slice(0, CONNECTIONS)).toContain('GET /api/events');
  app.stop();
});
