import axios, { AxiosError, type AxiosResponse } from 'axios';
import { selectAccessToken } from '@/core/storage';
import { store } from '@/core/store';
import { readAnew } from '@/platform/fresh-read';
import { nextTask } from '@/platform/next-task';
import { setReferer } from '@/platform/referer';
import { parseAnswer } from '../records/parse-answer';
import { addCaptchaInterceptor } from './captcha';
import { holdWrites } from './hold-writes';
import { addTimeLimit, limitSilence } from './time-limit';

/**
 * Taking over a longer answer is work enough for one task, and so are parsing and reading it: a list may be scrolled
 * meanwhile.
 */
const LONG = 100_000;

const write = axios.getAdapter(axios.defaults.adapter);
const send = holdWrites(
  limitSilence((request) => (request.method === 'get' ? readAnew(request) : write(request))),
);

/** The one client of the betting server. Each request takes the token that is stored as it leaves. */
export const httpClient = axios.create({
  // The token tells who asks. Else each request would wait until the browser has looked for a cookie.
  withXSRFToken: false,
  adapter: async (request) => {
    const answer = await send(request);
    if (typeof answer.data !== 'string') return answer;
    const isLong = answer.data.length > LONG;
    if (isLong) await nextTask();
    answer.data = parseAnswer(answer.data);
    if (isLong) await nextTask();
    return answer;
  },
});

httpClient.interceptors.request.use((request) => {
  const token = selectAccessToken(store.getState());
  if (token === undefined) return request;
  request.headers.set('Authorization', `Bearer ${token}`);
  setReferer(request.headers);
  return request;
});

/**
 * A read brings JSON or nothing, so a text comes from others: the log-in page of a public network, say. A write may
 * be confirmed by any text but a page: a bet that was taken must not look refused, and be placed again.
 */
const isFromServer = ({ data, config }: AxiosResponse<unknown>) => {
  if (typeof data !== 'string' || data === '') return true;
  return config.method !== 'get' && !data.trimStart().startsWith('<');
};

httpClient.interceptors.response.use((answer) => {
  if (isFromServer(answer)) return answer;
  throw new AxiosError('Not from the server', AxiosError.ERR_BAD_RESPONSE, answer.config, answer.request);
});

addCaptchaInterceptor(httpClient, store);
addTimeLimit(httpClient);
