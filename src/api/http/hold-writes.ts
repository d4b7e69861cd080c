import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { selectAccessToken } from '@/core/storage';
import { store } from '@/core/store';
import { sessionSlot } from './session-slot';

declare module 'axios' {
  interface AxiosRequestConfig {
    /**
     * Read requests are normally sent even with an expired access token, because many servers accept it. Set this if
     * the app can't send a payment without the response. The request then waits for a new token.
     */
    waitsForToken?: boolean;
  }
}

/**
 * A bet or payment that has waited this long for a new token isn't sent any more, because the user doesn't expect it so
 * late.
 */
const LONGEST_WAIT_MS = 8000;

const UNAUTHORIZED = 401;

const waitAtMost = <Value>(limit: number, value: Promise<Value>) =>
  new Promise<Value | undefined>((resolve) => {
    const timer = setTimeout(resolve, limit);
    void value.then((ready) => {
      clearTimeout(timer);
      resolve(ready);
    });
  });

const NOT_YET = Symbol();
const isSettled = async (value: Promise<unknown>) => (await Promise.race([value, NOT_YET])) !== NOT_YET;

/**
 * Creates the error for a request that wasn't sent, because the app got no new token. It looks like a response with
 * status 401, so that callers know that the server hasn't placed the bet or made the payment.
 */
const createRefusal = (request: InternalAxiosRequestConfig) =>
  new AxiosError('No new token has come', AxiosError.ERR_BAD_REQUEST, request, undefined, {
    status: UNAUTHORIZED,
    statusText: '',
    data: '',
    headers: {},
    config: request,
  });

/**
 * Makes write requests wait while an expired token is being renewed, because the server would refuse them. A write
 * request that the server refuses all the same is sent once more, with the next token.
 *
 * Read requests are sent at once, because many servers accept them with an expired token. A refused read request is
 * repeated if a new token is already on its way.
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
      const token = await waitAtMost(LONGEST_WAIT_MS - (Date.now() - madeAt), next);
      // Check the clock in addition to the timer in `waitAtMost`, because timers stop while the device sleeps.
      if (!token || Date.now() - madeAt >= LONGEST_WAIT_MS) return false;
      next = session.getNextToken();
      request.headers.set('Authorization', `Bearer ${token}`);
      return true;
    };

    if (isHeld && session.isTokenAwaited && !(await takeNextToken())) throw createRefusal(request);
    try {
      return await send(request);
    } catch (error) {
      const isRefused = (error as AxiosError).response?.status === UNAUTHORIZED;
      const willCome = () => (isHeld ? session.renewForRefusal({ isOrder: true }) : session.isTokenAwaited);
      const hasNext = isRefused && ((await isSettled(next)) || willCome());
      if (!hasNext || !(await takeNextToken()) || request.signal?.aborted) throw error;
      return send(request);
    }
  };
