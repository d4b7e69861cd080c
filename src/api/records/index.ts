import type { Hundredths } from '@/core/amounts/hundredths';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { noteUnread, unread } from './unread';

/**
 * What the server sends is described once, for the compiler and for the door where it comes in. A `Reading` gives as
 * much of a value as can be used, or nothing; a value that can be used whole stays the same object.
 *
 *     export const player = record({ id: number, name: or(text, ''), shirt: optional(number) });
 *     export type Player = TypeOf<typeof player>;
 */
export type Reading<Type> = (value: unknown) => Type | undefined;

export type TypeOf<Read> = Read extends Reading<infer Type> ? Type : never;

const isAbsent = (value: unknown) => value === undefined || value === null || value === '';

/** Many servers leave out what is 0, false, "" or empty, or write null or "" for it: that is no fault. */
export const ifAbsent =
  <Type>(read: Reading<Type>, otherwise: Type): Reading<Type> =>
  (value) =>
    isAbsent(value) ? otherwise : read(value);

export const text: Reading<string> = (value) => (typeof value === 'string' ? value : undefined);

export const flag = ifAbsent((value) => (typeof value === 'boolean' ? value : undefined), false);

const NUMERIC = /^-?\d+(\.\d+)?(e[+-]?\d+)?$/i;

/** However large, and then not exact: a limit, or a time in nanoseconds. Many servers write it as text. */
export const roundNumber: Reading<number> = (value) => {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  return typeof value === 'string' && NUMERIC.test(value) ? roundNumber(Number(value)) : undefined;
};

/** Above this limit the last digits would be wrong. */
export const number: Reading<number> = (value) => {
  const given = roundNumber(value);
  return given !== undefined && Math.abs(given) <= Number.MAX_SAFE_INTEGER ? given : undefined;
};

/** A count, a period of a match, or a sum without which the record can't be used. */
export const numberOrZero = ifAbsent(number, 0);

/** A date and time, ISO 8601. */
export const moment: Reading<string> = (value) =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value)) ? value : undefined;

/** A text of a closed set. One that the app doesn't know passes too: it equals none of those that it knows. */
export const oneOf =
  <Name extends string>(): Reading<Name> =>
  (value) =>
    (text(value) || undefined) as Name | undefined;

/** A text of a closed set that the app has something to draw for. */
export const known = <Name extends string>(names: Record<string, Name>): Reading<Name> => {
  const all = new Set<unknown>(Object.values(names));
  return (value) => (all.has(value) ? (value as Name) : undefined);
};

/** Tells records of several kinds apart. */
export const exactly =
  <Name extends string>(name: Name): Reading<Name> =>
  (value) =>
    value === name ? name : undefined;

/** What only the server understands: it is compared, or handed back as it came. */
export const opaque: Reading<string | number> = (value) => text(value) ?? number(value);

/** From where a list or a stream goes on. It is handed back in an address, where all is text. */
export const cursor: Reading<string> = (value) => {
  const given = opaque(value);
  return given === undefined ? undefined : String(given);
};

/** For what a record can do without, as long as something stands in its place. */
export const or =
  <Type>(read: Reading<Type>, otherwise: Type): Reading<Type> =>
  (value) => {
    const before = unread.length;
    const given = read(value);
    if (given !== undefined) return given;
    if (!isAbsent(value)) noteUnread('', before);
    return otherwise;
  };

export const orNull =
  <Type>(read: Reading<Type>): Reading<Type | null> =>
  (value) =>
    value === null ? null : read(value);

/** Odds and money that nobody may mistake for 0: what isn't there, or can't be read, is drawn as a dash. */
export const orDash = or(number, Number.NaN);

/** Money that is shown by itself: a dash if it can't be read, 0 if the server leaves it out. */
export const sum: Reading<Hundredths> = ifAbsent(orDash, 0);

type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

interface Optional<Type> {
  readonly read: Reading<Type>;
  readonly isDecisive?: boolean;
}

/** What can't be used counts as missing, and so does null. */
export const optional = <Type>(read: Reading<Type>): Optional<Type> => ({ read });

/** It may be missing, but without one that is there the record would tell something else. */
export const decisive = <Type>(read: Reading<Type>): Optional<Type> => ({ read, isDecisive: true });

type Fields = Record<string, Reading<unknown> | Optional<unknown>>;

type Flat<Type> = { [Name in keyof Type]: Type[Name] };
type RecordOf<Described> = Flat<
  {
    [Name in keyof Described as Described[Name] extends Optional<unknown> ? never : Name]: TypeOf<
      Described[Name]
    >;
  } & {
    [Name in keyof Described as Described[Name] extends Optional<unknown>
      ? Name
      : never]?: Described[Name] extends Optional<infer Type> ? Type : never;
  }
>;

const without = (values: Values, names: string[]): Values =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !names.includes(name)));

/** A record can't be used without one of its fields, but for the optional ones. Others than these pass as they are. */
export const record = <Described extends Fields>(fields: Described): Reading<RecordOf<Described>> => {
  const described = Object.entries(fields).map(([name, field]) =>
    typeof field === 'function'
      ? { name, read: field, isNeeded: true, isDecisive: true }
      : { name, isNeeded: false, isDecisive: false, ...field },
  );
  // Each answer passes here, thousands of records at a time: a plain loop is quickest.
  return (value) => {
    if (!isRecord(value)) return undefined;
    let usable = value;
    let missing: string[] | undefined;
    for (const { name, read, isNeeded, isDecisive } of described) {
      const given = value[name];
      if (given === undefined && !isNeeded) continue;
      const before = unread.length;
      const field = read(given);
      if (field === given && field !== undefined) continue;
      if (isAbsent(given) && !isNeeded) {
        missing = [...(missing ?? []), name];
        continue;
      }
      if (field === undefined || unread.length > before) noteUnread(name, before);
      if (field === undefined) {
        if (isDecisive) return undefined;
        missing = [...(missing ?? []), name];
      } else {
        if (usable === value) usable = { ...value };
        usable[name] = field;
      }
    }
    return (missing ? without(usable, missing) : usable) as RecordOf<Described>;
  };
};

/** The same fields, none of them needed: for a message that tells what has changed. */
export const someOf = <Described extends Fields>(fields: Described) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [
      name,
      typeof field === 'function' ? optional(field) : field,
    ]),
  ) as {
    [Name in keyof Described]: Described[Name] extends Reading<infer Type> ? Optional<Type> : Described[Name];
  };

const readItems = (items: readonly unknown[], read: Reading<unknown>) => {
  let usable = items as unknown[];
  for (let place = 0; place < items.length; place++) {
    const given = items[place];
    const before = unread.length;
    const item = read(given);
    if (item === given && item !== undefined) continue;
    if (item === undefined) noteUnread('', before);
    if (usable === items) usable = [...items];
    usable[place] = item;
  }
  return usable;
};

/** What can't be used is left out. If that is all, there is no list: an empty one would say that there is nothing. */
export const list = <Item>(read: Reading<Item>): Reading<Item[]> =>
  ifAbsent((value) => {
    if (!Array.isArray(value)) return undefined;
    const items = readItems(value, read);
    if (items === value) return value;
    const usable = items.filter((item) => item !== undefined);
    return usable.length > 0 ? (usable as Item[]) : undefined;
  }, EMPTY_ARRAY);

/** A list that would tell something else with one less: the conditions of a market, say. */
export const wholeList = <Item>(read: Reading<Item>): Reading<Item[]> =>
  ifAbsent((value) => {
    if (!Array.isArray(value)) return undefined;
    const items = readItems(value, read);
    return items.includes(undefined) ? undefined : (items as Item[]);
  }, EMPTY_ARRAY);
