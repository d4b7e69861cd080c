import { stopTestSandboxes } from '../sandbox/server/testing';
import { screens, startFullSandbox } from './full-day';
import { startNewApp } from './new-app';

afterEach(stopTestSandboxes);

const isOfMatch = (text: string) => text === 'Almaty';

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

    isUnwell = true;
    const perMinute: number[] = [];
    for (let minute = 0; minute < 10; minute++) {
      asked = 0;
      await app.wait(60);
      perMinute.push(asked);
    }
    expect(Math.max(...perMinute.slice(2))).toBeLessThan(Math.min(45, perMinute[0] ?? 0));

    isUnwell = false;
    const before = app.texts().join();
    await app.wait(30);
    expect(app.texts().some(isOfMatch)).toBe(true);
    expect(app.texts().join()).not.toBe(before);
    app.stop();
  },
  60_000,
);
