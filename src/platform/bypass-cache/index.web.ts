import axios, { type AxiosAdapter } from 'axios';

const NO_CONTENT = 204;

/** Removes the body of responses without content. Chromium adds one, and axios then fails to copy the response. */
const fetchWithoutEmptyBody: typeof fetch = async (...request) => {
  const response = await fetch(...request);
  return response.status === NO_CONTENT ? new Response(null, response) : response;
};

const send = axios.getAdapter('fetch', { env: { fetch: fetchWithoutEmptyBody } });

/**
 * Requests a response that the browser neither takes from its cache nor stores there, for two reasons. Personal data has
 * the same address for all users, so the next user could see the previous one's name and balance. And while a browser
 * waits for a response that it may store, it holds back further requests to the same address. After a lost response,
 * odds would be outdated for half a minute.
 *
 * This uses `fetch`, because `XMLHttpRequest` would need a header that servers of other origins must allow first.
 */
export const bypassCache: AxiosAdapter = (request) => {
  // Prevent axios from adding the header `User-Agent`. Browsers may block requests with this header if the server has
  // another origin than the app.
  request.headers.set('User-Agent', false);
  return send({ ...request, fetchOptions: { cache: 'no-store' } });
};
