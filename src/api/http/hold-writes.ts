import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { selectAccessToken } from '@/core/storage';
import { store } from '@/core/store';
import { sessionPlace } from './session-place';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** For a read without which a write can't leave. It is held like one. */
    waitsForToken?: boolean;
  }
}

/** In milliseconds. The slip gives up an answer after ten seconds, and no bet may leave after that. */
const LONGEST_HOLD = 8000;

const UNAUTHORIZED = 401;

const readToken = () => selectAccessToken(store.getState());

const untilStore = (isAsAwaited: () => boolean, limit: number) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (isAsAwaited()) end();
    };
    const unsubscribe = store.subscribe(look);
    const timer = setTimeout(() => end(), limit);
    const end = () => {
      unsubscribe();
      clearTimeout(timer);
      resolve();
    };
    look();
  });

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
 * for the next token. One that was refused all the same is sent once more: the server has done nothing.
 */
export const holdWrites =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const owner = sessionPlace.content();
    let token = readToken();
    const isHeld = request.method !== 'get' || request.waitsForToken;
    if (!isHeld || !owner || !token) return send(request);
    const { session } = owner;
    let { renewals } = owner;
    const madeAt = Date.now();
    const isRenewed = () => readToken() !== token || owner.renewals !== renewals;

    /** None if it comes too late, or is the next user's. */
    const takeNewToken = async () => {
      await untilStore(isRenewed, LONGEST_HOLD - (Date.now() - madeAt));
      // Timers sleep with the device.
      const isInTime = Date.now() - madeAt < LONGEST_HOLD;
      if (!isInTime || !isRenewed() || owner.session !== session) return false;
      token = readToken();
      renewals = owner.renewals;
      if (!token) return false;
      request.headers.set('Authorization', `Bearer ${token}`);
      return true;
    };

    if (owner.isTokenAwaited && !(await takeNewToken())) throw refuse(request);
    try {
      return await send(request);
    } catch (error) {
      const isRefused = (error as AxiosError).response?.status === UNAUTHORIZED;
      const hasNext = isRefused && (isRenewed() || owner.renewForRefusal());
      if (!hasNext || !(await takeNewToken())) throw error;
      return send(request);
    }
  };
