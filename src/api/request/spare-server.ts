import { type AxiosError, isAxiosError, isCancel } from 'axios';
import { getRetryInterval } from '@/core/retry';
import { readIsConnected, watchConnection } from '@/platform/network';

/** So long a question that fails is asked as often as ever: most trouble ends sooner. */
const PATIENCE = 60_000;
/** With the pause between two polls it's half a minute: so soon the app follows a server that is well again. */
const LONGEST_PAUSE = 20_000;
/** A server that wants to be left alone for longer may have been misunderstood. */
const LONGEST_ASKED_PAUSE = 120_000;
/** After that a failure is a new one. */
const FORGOTTEN = 180_000;

/** A user with his money, and a bet that may have been placed, are waited for: these are asked for as ever. */
const MONEY = /\/(profiles\/current|accounts(\/[^/?]+)?|(bets|payments|withdrawals)(\/[^?]+)?)(\?|$)/;

interface Trouble {
  since: number;
  at: number;
  /** Failures since patience has run out. */
  failures: number;
  /** Until then the question is answered by the last failure. */
  until: number;
  error: AxiosError;
}

/** "The next four hours" begin anew each minute, and are the same question still. */
const questionOf = (url: string) => url.replace(/\d{4}-\d\d-\d\dT[^&]*/g, '');

/**
 * An answer that came and is reported as a failure all the same couldn't be read, and the next one won't be either. Without
 * any the status is 0.
 */
const isUnwell = (status: number) => status >= 500 || status === 429 || status < 300;

/** Seconds or a date. Across origins a browser shows it only if the server exposes it. */
const getAskedPause = (text: unknown) => {
  if (typeof text !== 'string') return 0;
  const pause = /^\d+$/.test(text) ? Number(text) * 1000 : Date.parse(text) - Date.now();
  return Math.min(Math.max(pause || 0, 0), LONGEST_ASKED_PAUSE);
};

/**
 * Polls go on while a server is unwell, from each phone, and keep it down. So a read that has failed for a minute leaves
 * for the server less and less often, until it succeeds: meanwhile it fails at once, as it did before.
 */
export const spareServer = <Request extends { method?: string; url?: string }, Answer>(
  send: (request: Request) => Promise<Answer>,
) => {
  const troubles = new Map<string, Trouble>();
  let isWatching = false;

  /** The server can be reached again, or perhaps: what it didn't answer may be asked at once. */
  const forgetSilence = () => {
    for (const [question, { error }] of troubles) if (!error.response) troubles.delete(question);
  };

  const remember = (question: string, error: AxiosError) => {
    const { status = 0, headers } = error.response ?? {};
    if (!isUnwell(status)) {
      troubles.delete(question);
      return;
    }
    const now = Date.now();
    const last = troubles.get(question);
    const { since, failures } = last && now - last.at < FORGOTTEN ? last : { since: now, failures: 0 };
    const isLasting = now - since >= PATIENCE;
    const ownPause = isLasting ? getRetryInterval(failures, { maxInterval: LONGEST_PAUSE }) : 0;
    const until = now + Math.max(ownPause, getAskedPause(headers?.['retry-after']) * (1 + Math.random() / 2));
    troubles.set(question, { since, at: now, failures: isLasting ? failures + 1 : 0, until, error });
  };

  /** It's the server's, unless the device has no connection. */
  const rememberSilence = async (question: string, error: AxiosError) => {
    if (!isWatching) watchConnection(forgetSilence);
    isWatching = true;
    if (await readIsConnected()) remember(question, error);
  };

  /** Whatever is answered, the server can be reached: who comes out of a tunnel needn't wait for his odds any longer. */
  const ask = async (request: Request) => {
    try {
      const answer = await send(request);
      forgetSilence();
      return answer;
    } catch (error) {
      if (isAxiosError(error) && error.response) forgetSilence();
      throw error;
    }
  };

  return async (request: Request) => {
    const { method, url = '' } = request;
    if (method?.toUpperCase() !== 'GET' || MONEY.test(url)) return ask(request);
    const question = questionOf(url);
    const trouble = troubles.get(question);
    if (trouble && Date.now() < trouble.until) throw trouble.error;
    try {
      const answer = await ask(request);
      troubles.delete(question);
      return answer;
    } catch (error) {
      if (isAxiosError(error) && error.response) remember(question, error);
      else if (isAxiosError(error) && !isCancel(error)) void rememberSilence(question, error);
      throw error;
    }
  };
};
