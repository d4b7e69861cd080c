import type { AxiosRequestConfig } from 'axios';
import type { Configuration } from './configuration';
import type { Operation } from './operation';

/**
 * @kept Not used by this app, but by other apps that share this code and send a list as one value. In this app each
 * item of a list has its own parameter.
 */
export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' } as const;

function* toPairs(value: unknown, key = ''): Generator<[key: string, value: string]> {
  if (value === null || value === undefined) return;
  if (value instanceof Date) yield [key, value.toISOString()];
  else if (Array.isArray(value)) for (const element of value) yield* toPairs(element, key);
  else if (typeof value === 'object')
    for (const [name, field] of Object.entries(value)) yield* toPairs(field, key ? `${key}.${name}` : name);
  else yield [key, String(value)];
}

/** Adds a query to the address. Leaves out null and undefined, but not "", 0 or false. */
function setSearchParams(path: string, params: Record<string, unknown>) {
  const query = new URLSearchParams([...toPairs(params)]).toString();
  return query ? `${path}?${query}` : path;
}

class RequiredError extends Error {
  constructor(
    readonly field: string,
    operation: string,
  ) {
    super(`Required parameter ${field} was null or undefined when calling ${operation}.`);
    this.name = 'RequiredError';
  }
}

/** Throws if the value is null or undefined. An empty text, 0, false and an empty list are valid. */
function assertParamExists(operation: string, field: string, value: unknown) {
  if (value === null || value === undefined) throw new RequiredError(field, operation);
}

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
