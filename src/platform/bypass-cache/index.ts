import axios, { type AxiosAdapter } from 'axios';

const send = axios.getAdapter(axios.defaults.adapter);

/**
 * Sends a request that the server must answer, not the device's cache. iPhones ignore their cache if a request has an
 * `If-None-Match` header, and this value matches no response.
 */
export const bypassCache: AxiosAdapter = (request) => {
  request.headers.set('If-None-Match', '"-"');
  return send(request);
};
