export {
  createUnknownError,
  type ErrorPayload,
  getErrorOrUnknown,
  getRequestError,
  isInputRefused,
  isRepeatUseless,
} from './error-payload';
export {
  endRequest,
  type RequestState,
  requestInitialState,
  requestInitialStateNew,
  startRequest,
} from './request-state';
export {
  ErrorType,
  getErrors,
  getErrorsListFormatted,
  getErrorsPayload,
  getFirstError,
  isHttpClientError,
} from './server-errors';
