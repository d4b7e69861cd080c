import { ErrorCode } from '@/core/wire';
import { getFirstError, isHttpClientError, type ServerErrorItem } from './server-errors';

export interface ErrorResponse {
  data: unknown;
  status: number;
  statusText: string;
  headers: Record<string, unknown>;
}

/** The app's record of a failure. One made from the server's answer has what the server sent, and no more. */
export interface ErrorPayload extends ServerErrorItem {
  message?: string;
  response?: ErrorResponse;
}

export const createUnknownError = (title?: string): ErrorPayload => ({
  code: ErrorCode.Unknown,
  title,
  reasons: [],
  message: '',
});

const getMessage = (thrown: unknown) => {
  if (typeof thrown !== 'object' || thrown === null || !('message' in thrown)) return undefined;
  return typeof thrown.message === 'string' ? thrown.message : undefined;
};

/** Makes one record of whatever a request threw. */
export const getErrorOrUnknown = (thrown: unknown): ErrorPayload => {
  if (isHttpClientError(thrown)) {
    const { response, request, code = '' } = thrown;
    const first = getFirstError(thrown);
    if (response && first) {
      const { data, status, statusText, headers } = response;
      return { ...first, response: { data, status, statusText, headers: { ...headers } } };
    }
    if (!response && request) return { ...createUnknownError('Request error'), message: code };
  }
  return createUnknownError(getMessage(thrown));
};
