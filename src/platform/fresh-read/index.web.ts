import axios, { type AxiosAdapter } from 'axios';

const send = axios.getAdapter('fetch');

/**
 * Has the server answer, or say that the browser's copy still holds. `XMLHttpRequest` could ask for that only by a header
 * that other origins must allow first.
 */
export const readAnew: AxiosAdapter = (request) => {
  // Here axios would name itself, in another such header.
  request.headers.set('User-Agent', false);
  return send({ ...request, fetchOptions: { cache: 'no-cache' } });
};
