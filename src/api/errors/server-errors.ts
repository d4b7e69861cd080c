import { isAxiosError } from 'axios';

export enum ErrorType {
  /** The code for errors that the server sends without a code. */
  RESPONSE_ERROR = 1,
}

/** One item of the error list in the server's response to a failed request. */
export interface ServerErrorItem {
  code?: string;
  title?: string;
  detail?: string;
  reasons?: unknown[];
  details?: { schema?: string } & Record<string, unknown>;
}

export const isHttpClientError = isAxiosError;

const readErrors = (body: unknown): ServerErrorItem[] | undefined => {
  if (typeof body !== 'object' || body === null || !('errors' in body)) return undefined;
  return Array.isArray(body.errors) ? body.errors : undefined;
};

/** Returns the error list from the server's response to a failed request. */
export const getErrors = (thrown: unknown) =>
  isHttpClientError(thrown) ? readErrors(thrown.response?.data) : undefined;

export const getFirstError = (thrown: unknown) => getErrors(thrown)?.[0];

interface FailedRequest {
  fetchInfo?: { error?: { response?: { data?: unknown } } | null };
}

/** Returns the error list from a failed request that is stored in a slice. */
export const getErrorsPayload = ({ fetchInfo }: FailedRequest) =>
  readErrors(fetchInfo?.error?.response?.data);

/** Returns the first error of a failed request. Forms show only this error, with `title` as its text. */
export const getErrorsListFormatted = (request: FailedRequest) => {
  const first = getErrorsPayload(request)?.[0];
  if (!first) return null;
  return {
    code: first.code || ErrorType.RESPONSE_ERROR,
    title: first.detail || first.title,
    reasons: first.reasons ?? [],
    message: '',
  };
};
