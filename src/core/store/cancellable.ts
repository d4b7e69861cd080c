import { CANCEL } from 'redux-saga';

/**
 * Sends a request whose workflow can be cancelled. Cancelling the workflow also aborts the request, because browsers
 * open only six connections to a server.
 */
export const cancellable = <Result>(send: (signal: AbortSignal) => Promise<Result>): Promise<Result> => {
  const controller = new AbortController();
  return Object.assign(send(controller.signal), { [CANCEL]: () => controller.abort() });
};
