import type { Sandbox } from '../sandbox';
import { signIn } from './full-day';

/** Starts the app anew: nothing is left of the one before. What it asks goes to the function. */
export const startNewApp = (sandbox: Sandbox, ask: (request: Request) => Promise<Response>, place = 0) => {
  jest.resetModules();
  // The library sets the machine's time when it is loaded, and some of the app's modules take the day then.
  require('@testing-library/react-native/pure');
  jest.useFakeTimers({ now: sandbox.clock.now() });
  const { startApp } = require('./app') as typeof import('./app');
  globalThis.fetch = (input, options) => ask(new Request(input, options));
  return startApp(sandbox.clock, signIn(sandbox, place).tokens);
};

/** One for all that the address may name. */
export const questionOf = ({ method, url }: Request) =>
  `${method} ${new URL(url).pathname.replace(/\/\d+(?=\/|$)/g, '/*')}`;
