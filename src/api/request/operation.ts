import type { Reading } from '../records';

/**
 * Describes the requests that the app can send to the server. For example, this line defines the method `getPlayers`:
 *
 *     getPlayers: get('/players', { locale, ids: requiredQuery<number[]>('ids') }, itemList(player)),
 *
 * The call `getPlayers({ ids: [7, 9] })` requests "/players?ids=7&ids=9" and resolves to a list of players.
 */

/** Says where in the request a parameter is sent, and under which name. */
interface OperationValue<Type = unknown, Required extends boolean = boolean> {
  readonly location: 'path' | 'query' | 'header' | 'body';
  readonly name: string;
  readonly required: Required;
  /**
   * This property is never set. It only lets TypeScript check values: `requiredQuery<number[]>('ids')` accepts only
   * lists of numbers.
   */
  readonly type?: Type;
}

/**
 * The parameters of a request. The keys are their names in the app, such as `accountId`. The server may use other
 * names, such as "account-id".
 */
type OperationValues = Record<string, OperationValue>;

export interface Operation<Values extends OperationValues = OperationValues, Body = unknown> {
  readonly method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Contains path parameters in braces, for example "/accounts/{account-id}". */
  readonly path: string;
  readonly values: Values;
  /** Checks the content of the response and removes invalid values. Absent if the app doesn't use the content. */
  readonly response?: Reading<Body>;
  readonly isUrgent?: boolean;
}

/** A date for a request. `Date` objects are sent in ISO 8601 format, and texts unchanged. */
export type DateTime = Date | string;

export const path = <Type>(name: string): OperationValue<Type, true> => ({
  location: 'path',
  name,
  required: true,
});

/** A query parameter. A list is sent as several parameters with the same name. */
export const query = <Type>(name: string): OperationValue<Type, false> => ({
  location: 'query',
  name,
  required: false,
});

export const requiredQuery = <Type>(name: string): OperationValue<Type, true> => ({
  location: 'query',
  name,
  required: true,
});

export const header = <Type>(name: string): OperationValue<Type, false> => ({
  location: 'header',
  name,
  required: false,
});

export const body = <Type>(): OperationValue<Type, false> => ({
  location: 'body',
  name: 'data',
  required: false,
});

export const get = <Values extends OperationValues, Body>(
  path: string,
  values: Values,
  response?: Reading<Body>,
): Operation<Values, Body> => ({ method: 'GET', path, values, response });

/**
 * For data about the user's account, bets and payments. `back-off.ts` never delays these requests, because users wait
 * for them.
 */
export const urgentGet = <Values extends OperationValues, Body>(
  path: string,
  values: Values,
  response?: Reading<Body>,
): Operation<Values, Body> => ({ ...get(path, values, response), isUrgent: true });

/**
 * Describes a request that changes data, such as a bet. If the server accepts it but the content of the response is
 * invalid, the result is undefined, not an error.
 */
const write =
  (method: Operation['method']) =>
  <Values extends OperationValues, Body>(
    path: string,
    values: Values,
    response?: Reading<Body>,
  ): Operation<Values, Body | undefined> => ({ method, path, values, response });

export const post = write('POST');
export const put = write('PUT');
export const patch = write('PATCH');
export const del = write('DELETE');

type NameOf<Values, Required extends boolean> = {
  [Name in keyof Values]: Values[Name] extends OperationValue<unknown, Required> ? Name : never;
}[keyof Values];

type TypeOf<Value> = Value extends OperationValue<infer Type> ? Type : never;

/**
 * The parameters of an API request. Even required ones may be undefined, such as the account's id before the user has
 * signed in. The request then fails without being sent.
 */
export type RequestRecord<Values> = {
  [Name in NameOf<Values, true>]: TypeOf<Values[Name]> | null | undefined;
} & {
  [Name in NameOf<Values, false>]?: TypeOf<Values[Name]> | null;
};
