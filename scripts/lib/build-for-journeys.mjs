import { buildWeb } from './build-web.mjs';

/** Builds the app for browsers before the first end-to-end test, unless nothing has changed since the last build. */
export default async () => {
  await buildWeb();
};
