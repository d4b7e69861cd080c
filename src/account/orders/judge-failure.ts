import { getFirstError, isHttpClientError } from '@/api/errors';
import { ErrorCode } from '@/core/wire';
import type { Fate } from './order';

const [UNAUTHORIZED, TIMED_OUT, SERVER_ERROR] = [401, 408, 500];

/** Servers tell these by a 500, too. */
const REFUSALS: unknown[] = [
  ErrorCode.BetChangedCoefficient,
  ErrorCode.BetEventUndefined,
  ErrorCode.BetSuspended,
];

/** What the failure of its request tells of an order. */
export const judgeFailure = (thrown: unknown): Exclude<Fate, 'made' | 'missing'> => {
  if (!isHttpClientError(thrown)) return 'unsent';
  const status = thrown.response?.status ?? 0;
  const reason = getFirstError(thrown);
  if (status === UNAUTHORIZED) return 'unsent';
  // An earlier copy is being carried out.
  if (reason?.code === ErrorCode.BasketInProcessing) return 'unknown';
  if (status >= 400 && status < SERVER_ERROR && status !== TIMED_OUT) return 'refused';
  if (REFUSALS.includes(reason?.code)) return 'refused';
  return reason || status === SERVER_ERROR ? 'failed' : 'unknown';
};
