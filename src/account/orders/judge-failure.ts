import { getFirstError, isHttpClientError } from '@/api/errors';
import { ErrorCode } from '@/core/wire';

const [UNAUTHORIZED, TIMED_OUT, SERVER_ERROR] = [401, 408, 500];

/** Servers tell these by a 500, too. */
const REFUSALS: unknown[] = [
  ErrorCode.BetChangedCoefficient,
  ErrorCode.BetEventUndefined,
  ErrorCode.BetSuspended,
];

/**
 * What it means for an order that its request has failed.
 * - `unsent`: it never left, or nobody looked at it.
 * - `refused`: the server, or what stands before it, won't have it.
 * - `failed`: the server itself tells that it has failed. It may have done so after it had carried out the order.
 * - `unclear`: nobody has told, and the server may still be busy with it.
 */
export const judgeFailure = (thrown: unknown) => {
  if (!isHttpClientError(thrown)) return 'unsent';
  const status = thrown.response?.status ?? 0;
  const reason = getFirstError(thrown);
  if (status === UNAUTHORIZED) return 'unsent';
  // An earlier copy is being carried out.
  if (reason?.code === ErrorCode.BasketInProcessing) return 'unclear';
  if (status >= 400 && status < SERVER_ERROR && status !== TIMED_OUT) return 'refused';
  if (REFUSALS.includes(reason?.code)) return 'refused';
  return reason || status === SERVER_ERROR ? 'failed' : 'unclear';
};
