import axios, { type AxiosAdapter } from 'axios';

const send = axios.getAdapter(axios.defaults.adapter);

/**
 * Has the server answer, not a copy that the device keeps. An iPhone looks past its copies for a request that names one
 * itself, and this one is nobody's.
 */
export const readAnew: AxiosAdapter = (request) => {
  request.headers.set('If-None-Match', '"-"');
  return send(request);
};
