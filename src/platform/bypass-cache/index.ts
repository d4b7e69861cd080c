import axios, { type AxiosAdapter } from 'axios';

const send = axios.getAdapter(axios.defaults.adapter);

/**
 * Sends a request that the server must answer, not the device's cache. iPhones ignore their cache if a request has an
 * `If-None-Match` header. The value "-" matches no response, so the server always sends the whole content. `no-store`
 * prevents Android from storing the response, which may contain personal data.
 */
export const bypassCache: AxiosAdapter = (request) => {
  request.headers.set({ 'If-None-Match': '"-"', 'Cache-Control': 'no-store' });
  return send(request);
};
