import { getFirstError, isHttpClientError } from '@/api/errors';
import { ErrorCode } from '@/core/wire';
import type { OrderStatus } from './order';

const [UNAUTHORIZED, TIMED_OUT, SERVER_ERROR] = [401, 408, 500];

/**
 * Codes that don't say whether the server has carried out the order. Another system, such as the SMS service, may
 * have failed after the order was carried out.
 */
const VAGUE_CODES: string[] = [
  ErrorCode.BetSuccessful,
  ErrorCode.BetSystemError,
  ErrorCode.ClientError,
  ErrorCode.InvalidTaxProviderResponse,
  ErrorCode.ServerError,
  ErrorCode.SmsSendingError,
  ErrorCode.Unknown,
];

/** Some servers also send the reason of a refusal with status 500. */
const isRefusal = (code = '') =>
  !VAGUE_CODES.includes(code) && Object.values<string>(ErrorCode).includes(code);

/** Returns what became of an order whose request has thrown this error. */
export const classifyFailure = (thrown: unknown): Exclude<OrderStatus, 'made' | 'missing'> => {
  if (!isHttpClientError(thrown)) return 'unsent';
  const status = thrown.response?.status ?? 0;
  const reason = getFirstError(thrown);
  if (status === UNAUTHORIZED) return 'unsent';
  // The browser has sent the order twice, and the server still works on the first copy.
  if (reason?.code === ErrorCode.BasketInProcessing) return 'unknown';
  if (status >= 400 && status < SERVER_ERROR && status !== TIMED_OUT) return 'refused';
  if (isRefusal(reason?.code)) return 'refused';
  return reason || status === SERVER_ERROR ? 'failed' : 'unknown';
};
