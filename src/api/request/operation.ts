import type { Reading } from '../records';

/**
 * The rows that tell the server's operations. A row is all there is to write for one: its method with the request
 * record, the request that goes out and what can be used of the answer follow from it.
 *
 *     getPlayers: get('/players', { locale, ids: requiredQuery<number[]>('ids') }, itemList(player)),
 *
 * makes `getPlayers({ ids: [7, 9] })`, which asks for "/players?ids=7&ids=9" and resolves to a list of players.
 */

/** One value of a request record: the place where it travels, and the name it has there. */
interface OperationValue<Type = unknown, Required extends boolean = boolean> {
  readonly place: 'path' | 'query' | 'header' | 'body';
  readonly name: string;
  readonly required: Required;
  /** Never there at run time: it carries the value's type to the compiler. */
  readonly type?: Type;
}

/** By their names in the request record, in the order of the query's keys. */
type OperationValues = Record<string, OperationValue>;

export interface Operation<Values extends OperationValues = OperationValues, Answer = unknown> {
  readonly method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Path values stand in it in braces, under their wire names. */
  readonly path: string;
  readonly values: Values;
  /** Of an answer that nobody reads nothing needs to be told. */
  readonly answer?: Reading<Answer>;
  readonly isUrgent?: boolean;
}

/** A date given as text goes out as it is. */
export type DateTime = Date | string;

export const path = <Type>(name: string): OperationValue<Type, true> => ({
  place: 'path',
  name,
  required: true,
});

/** A list goes out as one key and value for each of its elements. */
export const query = <Type>(name: string): OperationValue<Type, false> => ({
  place: 'query',
  name,
  required: false,
});

export const requiredQuery = <Type>(name: string): OperationValue<Type, true> => ({
  place: 'query',
  name,
  required: true,
});

export const header = <Type>(name: string): OperationValue<Type, false> => ({
  place: 'header',
  name,
  required: false,
});

export const body = <Type>(): OperationValue<Type, false> => ({
  place: 'body',
  name: 'data',
  required: false,
});

export const get = <Values extends OperationValues, Answer>(
  path: string,
  values: Values,
  answer?: Reading<Answer>,
): Operation<Values, Answer> => ({ method: 'GET', path, values, answer });

/** Reads the user's account, bets or payments. The user waits for their result, so `back-off.ts` never delays the request. */
export const urgentGet = <Values extends OperationValues, Answer>(
  path: string,
  values: Values,
  answer?: Reading<Answer>,
): Operation<Values, Answer> => ({ ...get(path, values, answer), isUrgent: true });

/** What the server has done stays done, whatever it answers: there may be nothing to read. */
const write =
  (method: Operation['method']) =>
  <Values extends OperationValues, Answer>(
    path: string,
    values: Values,
    answer?: Reading<Answer>,
  ): Operation<Values, Answer | undefined> => ({ method, path, values, answer });

export const post = write('POST');
export const put = write('PUT');
export const patch = write('PATCH');
export const del = write('DELETE');

type NameOf<Values, Required extends boolean> = {
  [Name in keyof Values]: Values[Name] extends OperationValue<unknown, Required> ? Name : never;
}[keyof Values];

type TypeOf<Value> = Value extends OperationValue<infer Type> ? Type : never;

/**
 * A required value must be written down, but a caller may not know it yet: the call then fails before anything
 * is sent, and the caller shows that like any other failure.
 */
export type RequestRecord<Values> = {
  [Name in NameOf<Values, true>]: TypeOf<Values[Name]> | null | undefined;
} & {
  [Name in NameOf<Values, false>]?: TypeOf<Values[Name]> | null;
};
