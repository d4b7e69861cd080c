import axios, { type AxiosAdapter } from 'axios';

const NO_CONTENT = 204;

/** Chromium gives an answer without content a body all the same, with which axios can't make it anew. */
const ask: typeof fetch = async (...request) => {
  const answer = await fetch(...request);
  return answer.status === NO_CONTENT ? new Response(null, answer) : answer;
};

const send = axios.getAdapter('fetch', { env: { fetch: ask } });

/**
 * Has the server answer, or say that the browser's copy still holds. `XMLHttpRequest` could ask for that only by a header
 * that other origins must allow first.
 */
export const readAnew: AxiosAdapter = (request) => {
  // Here axios would name itself, in another such header.
  request.headers.set('User-Agent', false);
  return send({ ...request, fetchOptions: { cache: 'no-cache' } });
};
