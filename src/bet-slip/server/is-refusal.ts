import { getErrors, getFirstError, isHttpClientError } from '@/api/errors';
import { ErrorCode } from '@/core/wire';

/**
 * Whether a bet was refused for sure: by the server, by what stands before it, or in the app itself. Else the answer
 * got lost, and the server may have taken the bet.
 */
export const isRefusal = (thrown: unknown) => {
  const reason = getFirstError(thrown);
  // An earlier copy is being placed.
  if (reason?.code === ErrorCode.BasketInProcessing) return false;
  if (!isHttpClientError(thrown) || reason) return true;
  const status = thrown.response?.status ?? 0;
  return status >= 400 && status < 500 && status !== 408;
};

/** It may have done so after it had taken the bet. */
export const hasServerFailed = (thrown: unknown) =>
  isHttpClientError(thrown) && Number(thrown.response?.status) >= 500;

/** What a server says to a copy of a bet that it has taken: the outcomes are gone, and so is what paid for them. */
const REFUSALS_OF_COPIES: readonly (string | undefined)[] = [
  ErrorCode.BetsOutcomesInequality,
  ErrorCode.BetsInsufficientBalance,
  ErrorCode.BetsInsufficientBonusBalance,
  ErrorCode.BetsPayMaxExceeded,
  ErrorCode.CouponNotAvailable,
  ErrorCode.CouponNotFound,
];

/** When a connection breaks before the answer, browsers send a bet again by themselves, and tell of the copy only. */
export const isRefusalOfCopy = (thrown: unknown) =>
  !!getErrors(thrown)?.some(({ code }) => REFUSALS_OF_COPIES.includes(code));
