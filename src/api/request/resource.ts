import { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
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

/** The base is joined as text: resolved as an address, "/players" would lose the "/api" before it. */
function send({ configuration, basePath, httpClient }: BaseAPI, { url, options }: BuiltRequest) {
  const base = configuration?.basePath || httpClient.defaults.baseURL || basePath;
  return httpClient.request({ ...options, url: base + url });
}

/** Everything that is asked for comes in here: what can't be used is left out, and nothing behind this looks again. */
function readAnswer(response: AxiosResponse<unknown>, { method, answer }: Operation) {
  if (!answer) return response;
  const data = answer(response.data);
  if (data === undefined && method === 'GET')
    throw new AxiosError(
      'Not what was asked for',
      AxiosError.ERR_BAD_RESPONSE,
      response.config,
      response.request,
    );
  return { ...response, data };
}

function createMethod(name: string, operation: Operation) {
  const takesRecord = Object.keys(operation.values).length > 0;
  return async function (this: BaseAPI, ...parameters: [Record<string, unknown>?, AxiosRequestConfig?]) {
    const [record = {}, options] = takesRecord ? parameters : [undefined, parameters[0]];
    const response = await send(this, buildRequest(name, operation, record, options, this.configuration));
    return readAnswer(response, operation);
  };
}

/** A resource class with one method for each row. */
export function resource<Rows extends Record<string, Operation>>(rows: Rows) {
  class Resource extends BaseAPI {}
  const methods = Object.entries(rows).map(([name, operation]) => [name, createMethod(name, operation)]);
  Object.assign(Resource.prototype, Object.fromEntries(methods));
  return Resource as ApiClass<BaseAPI & Methods<Rows>>;
}
