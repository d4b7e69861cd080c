import { buildWeb } from './build-web.mjs';

/** Updates the browser build before the first journey. Takes no time if nothing has changed. */
export default async () => {
  await buildWeb();
};
