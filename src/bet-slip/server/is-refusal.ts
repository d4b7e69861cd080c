import { getFirstError, isHttpClientError, isTurnedDown } from '@/api/errors';
import { ErrorCode } from '@/core/wire';
import { hasToast } from '../vocabulary/error-toasts';

/**
 * Whether a bet was refused: by the server, by what stands before it, or in the app itself. Else the answer got lost,
 * and the server may have taken the bet.
 */
export const isBetRefused = (thrown: unknown) => {
  const reason = getFirstError(thrown);
  // An earlier copy is being placed.
  if (reason?.code === ErrorCode.BasketInProcessing) return false;
  return !isHttpClientError(thrown) || !!reason || isTurnedDown(thrown.response?.status);
};

/** The bet never left, or nobody looked at it. */
export const isSurelyRefused = (thrown: unknown) =>
  !isHttpClientError(thrown) || thrown.response?.status === 401;

/** It may have done so after it had taken the bet, unless it tells why not. */
export const hasServerFailed = (thrown: unknown) =>
  isHttpClientError(thrown) &&
  Number(thrown.response?.status) >= 500 &&
  !hasToast(getFirstError(thrown)?.code ?? '');
