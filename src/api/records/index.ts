import type { Hundredths } from '@/core/amounts/hundredths';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { addUnreadPath, unreadPaths } from './unread';

/**
 * Checks a value that the server has sent. Returns the usable part of the value, or undefined if nothing is usable. If
 * the whole value is usable, returns the same object. A description such as `player` defines this check and a type:
 *
 *     export const player = record({ id: number, name: withDefault(text, ''), shirt: optional(number) });
 *     export type Player = TypeOf<typeof player>;
 */
export type Reading<Type> = (value: unknown) => Type | undefined;

export type TypeOf<Read> = Read extends Reading<infer Type> ? Type : never;

const isAbsent = (value: unknown) => value === undefined || value === null || value === '';

/**
 * Replaces null, undefined and "" by a default, because many servers leave out values such as 0, false or an empty
 * list.
 */
export const ifAbsent =
  <Type>(read: Reading<Type>, otherwise: Type): Reading<Type> =>
  (value) =>
    isAbsent(value) ? otherwise : read(value);

export const text: Reading<string> = (value) => (typeof value === 'string' ? value : undefined);

export const flag = ifAbsent((value) => (typeof value === 'boolean' ? value : undefined), false);

const NUMERIC = /^-?\d+(\.\d+)?(e[+-]?\d+)?$/i;

/**
 * Accepts numbers and texts such as "12.5", because many servers write numbers as text. Very large numbers lose their
 * last digits, so use this only for values that may be rounded, such as limits.
 */
export const roundNumber: Reading<number> = (value) => {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  return typeof value === 'string' && NUMERIC.test(value) ? roundNumber(Number(value)) : undefined;
};

/** Rejects numbers that are too large to be exact. */
export const number: Reading<number> = (value) => {
  const given = roundNumber(value);
  return given !== undefined && Math.abs(given) <= Number.MAX_SAFE_INTEGER ? given : undefined;
};

/**
 * Reads a number that servers may leave out if it is 0. If the number is invalid, the object that contains it is
 * rejected.
 */
export const numberOrZero = ifAbsent(number, 0);

/** An ISO 8601 date with time. */
export const isoDate: Reading<string> = (value) =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value)) ? value : undefined;

/**
 * Reads a field that has one of several known values, such as the status of a match. Accepts other texts as well,
 * because the server may introduce new values.
 */
export const oneOf =
  <Name extends string>(): Reading<Name> =>
  (value) =>
    (text(value) || undefined) as Name | undefined;

/** Accepts a field of a response only if it equals one of the values of `names`. Use `oneOf` to accept any text. */
export const oneOfValues = <Name extends string>(names: Record<string, Name>): Reading<Name> => {
  const all = new Set<unknown>(Object.values(names));
  return (value) => (all.has(value) ? (value as Name) : undefined);
};

/** Accepts only the given text. Use this for a field that distinguishes different kinds of objects. */
export const exactly =
  <Name extends string>(name: Name): Reading<Name> =>
  (value) =>
    value === name ? name : undefined;

/** A value that only the server understands. The app compares it or sends it back unchanged. */
export const opaque: Reading<string | number> = (value) => text(value) ?? number(value);

/** An id that the app sends back unchanged. An empty text counts as missing. */
export const opaqueId: Reading<string | number> = (value) => (value === '' ? undefined : opaque(value));

/** Reads an id or another short value as text. Some servers send such values as numbers, which are converted. */
export const asText: Reading<string> = (value) => {
  const given = opaque(value);
  return given === undefined ? undefined : String(given);
};

/** Replaces a missing or invalid value by a default. Invalid values are reported to the app's developers. */
export const withDefault =
  <Type>(read: Reading<Type>, otherwise: Type): Reading<Type> =>
  (value) => {
    const before = unreadPaths.length;
    const given = read(value);
    if (given !== undefined) return given;
    if (!isAbsent(value)) addUnreadPath('', before);
    return otherwise;
  };

export const orNull =
  <Type>(read: Reading<Type>): Reading<Type | null> =>
  (value) =>
    value === null ? null : read(value);

/**
 * Reads an odd or an amount. Missing and invalid values become NaN, which the app shows as a dash, because 0 would be
 * wrong.
 */
export const orDash = withDefault(number, Number.NaN);

/** Reads an amount that servers may leave out if it is 0. An invalid amount is shown as a dash. */
export const amountOrZero: Reading<Hundredths> = ifAbsent(orDash, 0);

type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

interface Optional<Type> {
  readonly read: Reading<Type>;
  readonly isDecisive?: boolean;
}

/** Describes a field that may be missing. Null and invalid values count as missing. */
export const optional = <Type>(read: Reading<Type>): Optional<Type> => ({ read });

/**
 * Describes a field that may be missing. If its value is invalid, the whole object is rejected. For example, a payment
 * method with an invalid upper limit must not look like one without a limit.
 */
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

/**
 * Checks the described fields of an object, and keeps its other fields unchanged. If a described field is missing or
 * invalid, the whole object is rejected. There are two exceptions: a field in `decisive(…)` may be missing, and a field
 * in `optional(…)` may be missing or invalid.
 */
export const record = <Described extends Fields>(fields: Described): Reading<RecordOf<Described>> => {
  const described = Object.entries(fields).map(([name, field]) =>
    typeof field === 'function'
      ? { name, read: field, isNeeded: true, isDecisive: true }
      : { name, isNeeded: false, isDecisive: false, ...field },
  );
  // Use a plain loop, because it is fastest and a response can contain thousands of objects.
  return (value) => {
    if (!isRecord(value)) return undefined;
    let usable = value;
    let missing: string[] | undefined;
    for (const { name, read, isNeeded, isDecisive } of described) {
      const given = value[name];
      if (given === undefined && !isNeeded) continue;
      const before = unreadPaths.length;
      const field = read(given);
      if (field === given && field !== undefined) continue;
      if (isAbsent(given) && !isNeeded) {
        missing = [...(missing ?? []), name];
        continue;
      }
      if (field === undefined || unreadPaths.length > before) addUnreadPath(name, before);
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

/** Makes all fields optional, for messages that contain only what has changed. */
export const allOptional = <Described extends Fields>(fields: Described) =>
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
  for (let index = 0; index < items.length; index++) {
    const given = items[index];
    const before = unreadPaths.length;
    const item = read(given);
    if (item === given && item !== undefined) continue;
    if (item === undefined) addUnreadPath('', before);
    if (usable === items) usable = [...items];
    usable[index] = item;
  }
  return usable;
};

/**
 * Reads a list and leaves out invalid items. If all items are invalid, the whole list counts as invalid, because an
 * empty list would mean that the server has no items.
 */
export const list = <Item>(read: Reading<Item>): Reading<Item[]> =>
  ifAbsent((value) => {
    if (!Array.isArray(value)) return undefined;
    const items = readItems(value, read);
    if (items === value) return value;
    const usable = items.filter((item) => item !== undefined);
    return usable.length > 0 ? (usable as Item[]) : undefined;
  }, EMPTY_ARRAY);

/**
 * Rejects the whole list if one item is invalid. For example, an outcome has the parameters "2.5 goals" and "first
 * half". Without one of them, it would be another outcome.
 */
export const completeList = <Item>(read: Reading<Item>): Reading<Item[]> =>
  ifAbsent((value) => {
    if (!Array.isArray(value)) return undefined;
    const items = readItems(value, read);
    return items.includes(undefined) ? undefined : (items as Item[]);
  }, EMPTY_ARRAY);
