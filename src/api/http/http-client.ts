import axios from 'axios';
import { selectAccessToken } from '@/core/storage';
import { store } from '@/core/store';
import { buildConfig } from '@/platform/build-config';
import { setReferer } from '@/platform/referer';
import { addCaptchaInterceptor } from './captcha';

/** On a connection that died without an error nothing else ends a request. */
const READ_LIMIT = Number(buildConfig.REQUEST_TIMEOUT) || 10_000;
/** A bet or a payment may take the server longer, and is better waited for than sent again by the user. */
const WRITE_LIMIT = 6 * READ_LIMIT;

/** The one client of the betting server. Each request takes the token that is stored as it leaves. */
export const httpClient = axios.create();

httpClient.interceptors.request.use((request) => {
  request.timeout ||= request.method === 'get' ? READ_LIMIT : WRITE_LIMIT;
  const token = selectAccessToken(store.getState());
  if (token === undefined) return request;
  request.headers.set('Authorization', `Bearer ${token}`);
  setReferer(request.headers);
  return request;
});

addCaptchaInterceptor(httpClient, store);
