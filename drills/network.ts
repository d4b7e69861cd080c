import axios, { AxiosError, CanceledError, type InternalAxiosRequestConfig } from 'axios';

/** Ends as a browser's or phone's own client would: also without an answer. */
const hear = (config: InternalAxiosRequestConfig, answer: Promise<Response>) =>
  new Promise<Response>((resolve, reject) => {
    const { timeout, signal } = config;
    const fail = (code: string) => reject(new AxiosError(code, code, config, {}));
    const timer = timeout && setTimeout(() => fail(AxiosError.ECONNABORTED), timeout);
    const end = () => clearTimeout(timer);
    signal?.addEventListener?.('abort', () => {
      end();
      reject(new CanceledError());
    });
    answer.then(resolve, () => fail(AxiosError.ERR_NETWORK)).finally(end);
  });

/** What this run of the app asks by. Others may run beside it. */
export const client = { fetch: (...question: Parameters<typeof fetch>) => fetch(...question) };

/** Sends all requests through `fetch`, which a drill answers. Loaded before the app, whose client takes it from here. */
axios.defaults.adapter = async (config) => {
  const { url = '', method, headers, data: body, validateStatus } = config;
  // Of all methods `fetch` leaves "patch" as it is, and no server knows that.
  const request = { method: method?.toUpperCase(), headers: { ...headers.toJSON(true) }, body };
  const answer = await hear(config, client.fetch(url, request));
  const response = {
    data: await answer.text(),
    status: answer.status,
    statusText: answer.statusText,
    headers: Object.fromEntries(answer.headers),
    config,
    request: {},
  };
  if (validateStatus?.(answer.status) ?? true) return response;
  throw new AxiosError(`Status ${answer.status}`, undefined, config, {}, response);
};
