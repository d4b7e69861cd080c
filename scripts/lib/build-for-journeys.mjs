import { buildWeb } from './build-web.mjs';

/** Before any journey: one that played the last build would pass on old code. Without changes it takes no time. */
export default async () => {
  await buildWeb();
};
