import { type ErrorPayload, getErrorOrUnknown, getFirstError, isHttpClientError } from '@/api/errors';

/** The record of a failure. Its status counts without the server's error list too: a 401 may come from a gateway. */
export const getRequestError = (thrown: unknown): ErrorPayload => {
  const error = getErrorOrUnknown(thrown);
  if (error.response || !isHttpClientError(thrown) || !thrown.response) return error;
  const { data, status, statusText } = thrown.response;
  return { ...error, response: { data, status, statusText, headers: {} } };
};

/**
 * Whether a bet was refused for sure: by the server, by what stands before it, or in the app itself. Else the answer
 * got lost, and the server may have taken the bet.
 */
export const isRefusal = (thrown: unknown) => {
  if (!isHttpClientError(thrown) || getFirstError(thrown)) return true;
  const status = thrown.response?.status ?? 0;
  return status >= 400 && status < 500 && status !== 408;
};
