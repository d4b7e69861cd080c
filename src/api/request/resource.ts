import { AxiosError, type AxiosInstance, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import type { Reading } from '../records';
import { receive } from '../records/receive';
import { withBackOff } from './back-off';
import { type ApiClass, BaseAPI } from './base-api';
import { type BuiltRequest, buildRequest } from './build-request';
import type { Operation, RequestRecord } from './operation';

type Respond<Answer> = Promise<AxiosResponse<Answer>>;

/** An operation without values takes the call's options alone; one that needs none can do without a record. */
type OperationMethod<Row> =
  Row extends Operation<infer Values, infer Answer>
    ? [keyof Values] extends [never]
      ? (options?: AxiosRequestConfig) => Respond<Answer>
      : Record<never, never> extends RequestRecord<Values>
        ? (record?: RequestRecord<Values>, options?: AxiosRequestConfig) => Respond<Answer>
        : (record: RequestRecord<Values>, options?: AxiosRequestConfig) => Respond<Answer>
    : never;

type Methods<Rows> = { [Name in keyof Rows]: OperationMethod<Rows[Name]> };

interface Question extends BuiltRequest, Pick<Operation, 'method' | 'isUrgent'> {
  client: AxiosInstance;
  operation: Operation;
}

const NO_CONTENT = 204;

/** Servers may say so of an empty list, but there is no account without content. */
const readNoContent = (read: Reading<unknown>) => {
  const empty = read({});
  return Object.values(Object(empty)).some(Array.isArray) ? empty : undefined;
};

/** Everything that is asked for comes in here: what can't be used is left out, and nothing behind this looks again. */
function readAnswer(answer: AxiosResponse<unknown>, { method, path, answer: read }: Operation) {
  if (!read) return answer;
  const data =
    method === 'GET' && answer.status === NO_CONTENT
      ? readNoContent(read)
      : receive(`${method} ${path}`, read, answer.data);
  if (data !== undefined || method !== 'GET') return { ...answer, data };
  const { config, request } = answer;
  throw new AxiosError('Not what was asked for', AxiosError.ERR_BAD_RESPONSE, config, request, answer);
}

const ask = withBackOff(async ({ client, operation, url, options }: Question) =>
  readAnswer(await client.request({ ...options, url }), operation),
);

function createMethod(name: string, operation: Operation) {
  const takesRecord = Object.keys(operation.values).length > 0;
  return async function (this: BaseAPI, ...parameters: [Record<string, unknown>?, AxiosRequestConfig?]) {
    const { configuration, basePath, httpClient: client } = this;
    // Joined as text: resolved as an address, "/players" would lose the "/api" before it.
    const base = configuration?.basePath || client.defaults.baseURL || basePath;
    const [record = {}, options] = takesRecord ? parameters : [undefined, parameters[0]];
    const request = buildRequest(name, operation, record, options, configuration);
    const { method, isUrgent } = operation;
    return ask({ ...request, url: base + request.url, method, isUrgent, client, operation });
  };
}

/** A resource class with one method for each row. */
export function resource<Rows extends Record<string, Operation>>(rows: Rows) {
  class Resource extends BaseAPI {}
  const methods = Object.entries(rows).map(([name, operation]) => [name, createMethod(name, operation)]);
  Object.assign(Resource.prototype, Object.fromEntries(methods));
  return Resource as ApiClass<BaseAPI & Methods<Rows>>;
}
