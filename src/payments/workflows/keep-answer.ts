import { type ErrorPayload, getErrorOrUnknown, isHttpClientError } from '@/api/errors';

/** With the server's answer, whatever it is. The request stays out: it holds the token and the card's number. */
export const keepAnswer = (error: unknown): ErrorPayload => {
  const payload = getErrorOrUnknown(error);
  if (payload.response || !isHttpClientError(error) || !error.response) return payload;
  const { data, status, statusText, headers } = error.response;
  return { ...payload, response: { data, status, statusText, headers: { ...headers } } };
};
