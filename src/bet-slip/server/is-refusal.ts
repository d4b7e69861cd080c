import { getFirstError, isHttpClientError } from '@/api/errors';

/**
 * Whether a bet was refused for sure: by the server, by what stands before it, or in the app itself. Else the answer
 * got lost, and the server may have taken the bet.
 */
export const isRefusal = (thrown: unknown) => {
  if (!isHttpClientError(thrown) || getFirstError(thrown)) return true;
  const status = thrown.response?.status ?? 0;
  return status >= 400 && status < 500 && status !== 408;
};

/** It may have done so after it had taken the bet. */
export const hasServerFailed = (thrown: unknown) =>
  isHttpClientError(thrown) && Number(thrown.response?.status) >= 500;
