import type { AxiosRequestConfig } from 'axios';
import type { Configuration } from './configuration';
import type { Operation } from './operation';
import { setSearchParams } from './query';
import { assertParamExists } from './required-error';

export interface BuiltRequest {
  /** The path and the query, without the server's address. */
  url: string;
  options: AxiosRequestConfig;
}

type Headers = AxiosRequestConfig['headers'];

function serializeDataIfNeeded(data: unknown, headers: Headers, configuration?: Configuration) {
  if (typeof data === 'string') return data;
  const isJson = configuration?.isJsonMime(String(headers?.['Content-Type'])) ?? true;
  return isJson ? JSON.stringify(data === undefined ? {} : data) : data || '';
}

export function buildRequest(
  name: string,
  { method, path, values }: Operation,
  record: Record<string, unknown>,
  callOptions?: AxiosRequestConfig,
  configuration?: Configuration,
): BuiltRequest {
  const fields = Object.entries(values);
  for (const [field, { required }] of fields) if (required) assertParamExists(name, field, record[field]);

  const valuesAt = (location: string) =>
    fields
      .filter(([, value]) => value.location === location)
      .map(([field, value]): [wireName: string, value: unknown] => [value.name, record[field]]);

  const filledPath = valuesAt('path').reduce(
    (filled, [wireName, value]) => filled.replace(`{${wireName}}`, encodeURIComponent(String(value))),
    path,
  );
  const [body] = valuesAt('body');
  const baseOptions = configuration?.baseOptions;
  const headers: Headers = {
    ...(body && { 'Content-Type': 'application/json' }),
    ...Object.fromEntries(
      valuesAt('header').flatMap(([wireName, value]) => (value == null ? [] : [[wireName, String(value)]])),
    ),
    ...baseOptions?.headers,
    ...callOptions?.headers,
  };
  return {
    url: setSearchParams(filledPath, Object.fromEntries(valuesAt('query'))),
    options: {
      method,
      ...baseOptions,
      ...callOptions,
      headers,
      ...(body && { data: serializeDataIfNeeded(body[1], headers, configuration) }),
    },
  };
}
