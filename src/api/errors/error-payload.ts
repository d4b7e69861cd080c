import type { AxiosResponse } from 'axios';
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

/** The request stays out: it holds the token and what the user typed. */
const takeAnswer = ({ data, status, statusText, headers }: AxiosResponse): ErrorResponse => ({
  data,
  status,
  statusText,
  headers: { ...headers },
});

/** Makes one record of whatever a request threw. */
export const getErrorOrUnknown = (thrown: unknown): ErrorPayload => {
  if (isHttpClientError(thrown)) {
    const { response, request, code = '' } = thrown;
    const first = getFirstError(thrown);
    if (response && first) return { ...first, response: takeAnswer(response) };
    if (!response && request) return { ...createUnknownError('Request error'), message: code };
  }
  return createUnknownError(getMessage(thrown));
};

/** An expired token is renewed meanwhile, and an answer that can't be read may be a page of maintenance. */
const isFinal = ({ status }: Pick<ErrorResponse, 'status'>) =>
  status >= 400 && status < 500 && ![401, 408, 429].includes(status);

/** To ask again would change nothing: the server refuses, or the question can't even be sent. */
export const isRepeatUseless = (thrown: unknown) =>
  !isHttpClientError(thrown) || (!!thrown.response && isFinal(thrown.response));

/** The server refuses what it was given. Else it has failed, or was never reached. */
export const isInputRefused = ({ code, response }: ErrorPayload) =>
  response ? isFinal(response) : code !== ErrorCode.Unknown;

/** The same with the answer, whatever it is: a gateway's 401 comes without the server's list of errors. */
export const getRequestError = (thrown: unknown): ErrorPayload => {
  const error = getErrorOrUnknown(thrown);
  const response = isHttpClientError(thrown) && thrown.response;
  return response ? { ...error, response: takeAnswer(response) } : error;
};
