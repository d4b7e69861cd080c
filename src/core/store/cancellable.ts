import { CANCEL } from 'redux-saga';

/**
 * Sends a request whose workflow can be cancelled. Cancelling the workflow also aborts the request. Otherwise the
 * request would still occupy one of the six connections that browsers open to a server.
 */
export const cancellable = <Result>(send: (signal: AbortSignal) => Promise<Result>): Promise<Result> => {
  const controller = new AbortController();
  return Object.assign(send(controller.signal), { [CANCEL]: () => controller.abort() });
};
