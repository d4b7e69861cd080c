import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { selectAccessToken } from '@/core/storage';
import { store } from '@/core/store';
import { sessionSlot } from './session-slot';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** For a read without which a write can't leave. It is held like one. */
    waitsForToken?: boolean;
  }
}

/** In milliseconds. Nobody expects that what he has pressed still leaves later than that. */
const LONGEST_HOLD = 8000;

const UNAUTHORIZED = 401;

const within = <Value>(limit: number, value: Promise<Value>) =>
  new Promise<Value | undefined>((resolve) => {
    const timer = setTimeout(resolve, limit);
    void value.then((ready) => {
      clearTimeout(timer);
      resolve(ready);
    });
  });

const NOT_YET = Symbol();
const hasCome = async (value: Promise<unknown>) => (await Promise.race([value, NOT_YET])) !== NOT_YET;

/** In the server's words: so each caller knows that nothing was done. */
const refuse = (request: InternalAxiosRequestConfig) =>
  new AxiosError('No new token has come', AxiosError.ERR_BAD_REQUEST, request, undefined, {
    status: UNAUTHORIZED,
    statusText: '',
    data: '',
    headers: {},
    config: request,
  });

/**
 * A user who comes back after an hour has a token that has ended. What he presses first would be refused, so it waits
 * for the next token. One that was refused all the same is sent once more: the server has done nothing. Reads leave at
 * once, as many servers don't mind, and again with the token that is on its way: each start of a day would else begin with
 * a failure.
 */
export const holdWrites =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const session = sessionSlot.content();
    const isHeld = request.method !== 'get' || request.waitsForToken;
    if (!session || !selectAccessToken(store.getState())) return send(request);
    const madeAt = Date.now();
    let next = session.getNextToken();

    const takeNextToken = async () => {
      const token = await within(LONGEST_HOLD - (Date.now() - madeAt), next);
      // Timers sleep with the device.
      if (!token || Date.now() - madeAt >= LONGEST_HOLD) return false;
      next = session.getNextToken();
      request.headers.set('Authorization', `Bearer ${token}`);
      return true;
    };

    if (isHeld && session.isTokenAwaited && !(await takeNextToken())) throw refuse(request);
    try {
      return await send(request);
    } catch (error) {
      const isRefused = (error as AxiosError).response?.status === UNAUTHORIZED;
      const willCome = () => (isHeld ? session.renewForRefusal() : session.isTokenAwaited);
      const hasNext = isRefused && ((await hasCome(next)) || willCome());
      if (!hasNext || !(await takeNextToken()) || request.signal?.aborted) throw error;
      return send(request);
    }
  };
