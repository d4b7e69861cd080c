import { stopTestSandboxes } from '../sandbox/server/testing';
import type { App } from './app';
import { startNewApp } from './new-app';
import { screens, startFullSandbox, tasks } from './user-steps';

let app: App | undefined;

afterEach(() => {
  app?.stop();
  return stopTestSandboxes();
});

jest.spyOn(console, 'warn').mockImplementation(() => {});

/** Matches the ids of bets, coupons, payments, bet slips and SMS codes. Public data has shorter numbers as ids. */
const PRIVATE_IDS = /[\da-f]{8}-[\da-f]{4}-[\da-f-]+|"\d{15}"/g;

/** Matches the card and phone numbers that the user types. */
const LONG_NUMBER = /^\+?\d{10,}$/;

/**
 * Returns the fields of the app's service objects as JSON. Leaves out React elements and instances of classes, such as
 * references to other services.
 */
const readServices = (app: App) =>
  JSON.stringify(
    app.services().map((service) => ({ ...service })),
    (_key, value) => {
      if (typeof value !== 'object' || value === null) return value;
      if (Symbol.iterator in value) return [...value];
      return Object.getPrototypeOf(value) === Object.prototype && !('$$typeof' in value) ? value : undefined;
    },
  );

it('deletes all data of a user from the store and the services after the log-out', async () => {
  const sandbox = await startFullSandbox();
  const started = await startNewApp(sandbox, (request) => sandbox.handleRequest(request));
  app = started;
  started.press('Configure later');
  const privateIds = new Set<string>();
  const type = jest.spyOn(started, 'type');
  for (const step of Object.values({ ...screens, ...tasks })) {
    step(started);
    await started.wait(1);
    for (const [id] of JSON.stringify(started.state()).matchAll(PRIVATE_IDS)) privateIds.add(id);
  }
  const [user] = sandbox.world.users();
  const { id, accountId, login, email, firstName, secondName, passportNumber } = user ?? {};
  const personalData = [id, accountId, login, email, firstName, secondName, passportNumber].map(String);
  const isInStore = (value: string) => JSON.stringify(started.state()).includes(value);
  expect(privateIds.size).toBeGreaterThan(5);
  expect(personalData.filter(isInStore)).toEqual(personalData);

  started.open('ProfileTab');
  await started.wait(1);
  started.press('Log out');
  await started.wait(3);
  const services = readServices(started);
  const isLeft = (value: string) => isInStore(value) || services.includes(value);
  const typedNumbers = type.mock.calls.map(([, text]) => text).filter((text) => LONG_NUMBER.test(text));
  expect([...personalData, ...privateIds, ...typedNumbers].filter(isLeft)).toEqual([]);
});
