import { AxiosError, type AxiosInstance, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import type { Reading } from '../records';
import { receive } from '../records/receive';
import { withBackOff } from './back-off';
import { type ApiClass, BaseAPI } from './base-api';
import { buildRequest } from './build-request';
import type { Operation, RequestRecord } from './operation';

type Respond<Body> = Promise<AxiosResponse<Body>>;

/** The type of a method that sends a request. A call needs no parameters if all of them are optional. */
type OperationMethod<Row> =
  Row extends Operation<infer Values, infer Body>
    ? [keyof Values] extends [never]
      ? (options?: AxiosRequestConfig) => Respond<Body>
      : Record<never, never> extends RequestRecord<Values>
        ? (record?: RequestRecord<Values>, options?: AxiosRequestConfig) => Respond<Body>
        : (record: RequestRecord<Values>, options?: AxiosRequestConfig) => Respond<Body>
    : never;

type Methods<Rows> = { [Name in keyof Rows]: OperationMethod<Rows[Name]> };

interface OperationCall extends Pick<Operation, 'method' | 'isUrgent'> {
  /** The address of the first part. */
  url?: string;
  client: AxiosInstance;
  operation: Operation;
  /** A request with many ids has several parts, because its address would be too long. */
  parts: AxiosRequestConfig[];
}

/** With more ids, an address could become longer than the 8 KB that web servers accept. */
const MAX_IDS = 200;

/** Divides the ids of a read request among several requests if there are too many for one address. */
function divideIds({ method }: Operation, record: Record<string, unknown>) {
  const { ids, pageSize } = record;
  if (method !== 'GET' || !Array.isArray(ids) || ids.length <= MAX_IDS) return [record];
  const limit = typeof pageSize === 'number' && { pageSize: Math.min(pageSize, MAX_IDS) };
  return Array.from({ length: Math.ceil(ids.length / MAX_IDS) }, (_, index) => ({
    ...record,
    ...limit,
    ids: ids.slice(index * MAX_IDS, (index + 1) * MAX_IDS),
  }));
}

const OK = 200;
const NO_CONTENT = 204;

/**
 * Returns an empty list for an operation that reads a list, because servers may send status 204 instead of an empty
 * list. For other operations, returns undefined, which counts as a failure.
 */
const readNoContent = (read: Reading<unknown>) => {
  const empty = read({});
  return Object.values(Object(empty)).some(Array.isArray) ? empty : undefined;
};

/** Removes invalid values and list items from the response, so that no other code has to check it. */
function readResponse(response: AxiosResponse<unknown>, { method, path, response: read }: Operation) {
  if (!read) return response;
  const data =
    method === 'GET' && response.status === NO_CONTENT
      ? readNoContent(read)
      : receive(`${method} ${path}`, read, response.data);
  if (data !== undefined || method !== 'GET') return { ...response, data };
  const { config, request } = response;
  throw new AxiosError('Unexpected response', AxiosError.ERR_BAD_RESPONSE, config, request, response);
}

/** Returns the items of a response before they are checked. Throws an error if the response contains no list. */
function getItems(response: AxiosResponse<unknown>, operation: Operation): unknown[] {
  if (response.status === NO_CONTENT) return [];
  const { items } = Object(response.data);
  return Array.isArray(items) ? items : Object(readResponse(response, operation).data).items;
}

/**
 * Returns a function that joins two responses, so that callers get a single list. The items are checked only afterwards,
 * because a list counts as a failure if all its items are invalid, and the last response may have only one item.
 */
const joinResponses =
  (operation: Operation) =>
  (first: AxiosResponse<unknown>, next: AxiosResponse<unknown>): AxiosResponse<unknown> => {
    const items = [...getItems(first, operation), ...getItems(next, operation)];
    return { ...first, status: OK, data: { ...Object(next.data), ...Object(first.data), items } };
  };

const sendRequest = withBackOff(async ({ client, operation, parts }: OperationCall) => {
  const responses: AxiosResponse<unknown>[] = [];
  // Send one part after the other, because browsers allow only six connections to a server.
  for (const part of parts) responses.push(await client.request(part));
  return readResponse(responses.reduce(joinResponses(operation)), operation);
});

function createMethod(name: string, operation: Operation) {
  const takesRecord = Object.keys(operation.values).length > 0;
  return async function (this: BaseAPI, ...parameters: [Record<string, unknown>?, AxiosRequestConfig?]) {
    const { configuration, basePath, httpClient: client } = this;
    // Append the path as text. `new URL('/players', base)` would drop the "/api" from the base address.
    const base = configuration?.basePath || client.defaults.baseURL || basePath;
    const [record = {}, options] = takesRecord ? parameters : [undefined, parameters[0]];
    const parts = divideIds(operation, record).map((part) => {
      const request = buildRequest(name, operation, part, options, configuration);
      return { ...request.options, url: base + request.url };
    });
    const { method, isUrgent } = operation;
    return sendRequest({ url: parts[0]?.url, method, isUrgent, client, operation, parts });
  };
}

type ClassOptions = Pick<ApiClass<BaseAPI>, 'withCredentials' | 'isShared'>;

/** Creates a class whose methods send requests to the server. `rows` describes the request of each method. */
function resource<Rows extends Record<string, Operation>>(rows: Rows, options: ClassOptions) {
  class Resource extends BaseAPI {}
  const methods = Object.entries(rows).map(([name, operation]) => [name, createMethod(name, operation)]);
  Object.assign(Resource.prototype, Object.fromEntries(methods));
  return Object.assign(Resource, options) as ApiClass<BaseAPI & Methods<Rows>>;
}

/** Creates a class with requests for data of the signed-in user. */
export const privateResource = <Rows extends Record<string, Operation>>(rows: Rows) =>
  resource(rows, { withCredentials: true, isShared: true });

/** Creates a class with requests for data that guests can see, too. */
export const publicResource = <Rows extends Record<string, Operation>>(
  rows: Rows,
  { isShared = true } = {},
) => resource(rows, { withCredentials: false, isShared });
