export { createUnknownError, type ErrorPayload, getErrorOrUnknown, getRequestError } from './error-payload';
export { type RequestState, requestInitialState, requestInitialStateNew } from './request-state';
export {
  ErrorType,
  getErrors,
  getErrorsListFormatted,
  getErrorsPayload,
  getFirstError,
  isHttpClientError,
} from './server-errors';
