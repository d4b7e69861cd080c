import { CANCEL } from 'redux-saga';

/**
 * A request for a workflow to wait on. It is taken back when the workflow is cancelled: a browser has only six
 * connections to a server, and answers that nobody waits for must not hold them.
 */
export const withdrawable = <Answer>(send: (signal: AbortSignal) => Promise<Answer>): Promise<Answer> => {
  const controller = new AbortController();
  return Object.assign(send(controller.signal), { [CANCEL]: () => controller.abort() });
};
