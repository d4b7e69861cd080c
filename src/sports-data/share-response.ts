/**
 * Options for requests of less important data, such as logos. They are cancelled early, so that requests for odds don't
 * have to wait for a free connection.
 */
export const SIDE_REQUEST = { timeout: 10_000 };

/** Wraps a request function. If an equal request is already running, callers get the response of that request. */
export const shareResponse = <Parameters extends unknown[], Result>(
  request: (...parameters: Parameters) => Promise<Result>,
) => {
  const running = new Map<string, Promise<Result>>();
  return (...parameters: Parameters) => {
    const key = JSON.stringify(parameters);
    const response = running.get(key) ?? request(...parameters).finally(() => running.delete(key));
    running.set(key, response);
    return response;
  };
};
