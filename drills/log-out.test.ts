import { stopTestSandboxes } from '../sandbox/server/testing';
import type { App } from './app';
import { deeds, screens, startFullSandbox } from './full-day';
import { startNewApp } from './new-app';

let app: App | undefined;

afterEach(() => {
  app?.stop();
  return stopTestSandboxes();
});

jest.spyOn(console, 'warn').mockImplementation(() => {});

/** Bets, coupons, payments and what lies in the slip. All that belongs to everybody has a number. */
const IDS_OF_HIS = /[\da-f]{8}-[\da-f]{4}-[\da-f-]+/g;

it('keeps nothing of a user who has gone', async () => {
  const sandbox = await startFullSandbox();
  const started = await startNewApp(sandbox, (request) => sandbox.ask(request));
  app = started;
  started.press('Configure later');
  const traces = new Set<string>();
  for (const take of Object.values({ ...screens, ...deeds })) {
    take(started);
    await started.wait(1);
    for (const [id] of JSON.stringify(started.state()).matchAll(IDS_OF_HIS)) traces.add(id);
  }
  const [user] = sandbox.world.users();
  const { id, accountId, login, email, firstName, secondName, passportNumber } = user ?? {};
  const him = [id, accountId, login, email, firstName, secondName, passportNumber].map(String);
  const isKept = (trace: string) => JSON.stringify(started.state()).includes(trace);
  expect(traces.size).toBeGreaterThan(5);
  expect(him.filter(isKept)).toEqual(him);

  started.open('ProfileTab');
  await started.wait(1);
  started.press('Log out');
  await started.wait(3);
  expect([...him, ...traces].filter(isKept)).toEqual([]);
});
