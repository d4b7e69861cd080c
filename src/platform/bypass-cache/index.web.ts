import axios, { type AxiosAdapter } from 'axios';

const NO_CONTENT = 204;

/** Removes the body of responses without content. Chromium adds one, and axios then fails to copy the response. */
const ask: typeof fetch = async (...request) => {
  const answer = await fetch(...request);
  return answer.status === NO_CONTENT ? new Response(null, answer) : answer;
};

const send = axios.getAdapter('fetch', { env: { fetch: ask } });

/**
 * Sends a request that the server must answer, or confirm that the browser's cached copy is current. This uses `fetch`,
 * because `XMLHttpRequest` would need a header that servers of other origins must allow first.
 */
export const bypassCache: AxiosAdapter = (request) => {
  // Prevent axios from adding its own `User-Agent`, which servers of other origins must allow too.
  request.headers.set('User-Agent', false);
  return send({ ...request, fetchOptions: { cache: 'no-cache' } });
};
