import axios, { AxiosError } from 'axios';
import { selectAccessToken } from '@/core/storage';
import { store } from '@/core/store';
import { setReferer } from '@/platform/referer';
import { addCaptchaInterceptor } from './captcha';
import { addTimeLimit } from './time-limit';

/** The one client of the betting server. Each request takes the token that is stored as it leaves. */
export const httpClient = axios.create();

httpClient.interceptors.request.use((request) => {
  const token = selectAccessToken(store.getState());
  if (token === undefined) return request;
  request.headers.set('Authorization', `Bearer ${token}`);
  setReferer(request.headers);
  return request;
});

/** The server answers in JSON or with nothing. A text comes from others: the log-in page of a public network, say. */
httpClient.interceptors.response.use((answer) => {
  if (answer.data === '' || typeof answer.data !== 'string') return answer;
  throw new AxiosError('Not from the server', AxiosError.ERR_BAD_RESPONSE, answer.config, answer.request);
});

addCaptchaInterceptor(httpClient, store);
addTimeLimit(httpClient);
