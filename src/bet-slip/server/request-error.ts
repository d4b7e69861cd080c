import { type ErrorPayload, getErrorOrUnknown, isHttpClientError } from '@/api/errors';

/** The record of a failure. Its status counts without the server's error list too: a 401 may come from a gateway. */
export const getRequestError = (thrown: unknown): ErrorPayload => {
  const error = getErrorOrUnknown(thrown);
  if (error.response || !isHttpClientError(thrown) || !thrown.response) return error;
  const { data, status, statusText } = thrown.response;
  return { ...error, response: { data, status, statusText, headers: {} } };
};
