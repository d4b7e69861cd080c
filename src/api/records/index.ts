/**
 * What the server sends is described once, for the compiler and for the door where it comes in. A `Reading` gives as
 * much of a value as can be used, or nothing; a value that can be used whole stays the same object.
 *
 *     export const player = record({ id: number, name: or(text, ''), shirt: optional(number) });
 *     export type Player = TypeOf<typeof player>;
 */
export type Reading<Type> = (value: unknown) => Type | undefined;

export type TypeOf<Read> = Read extends Reading<infer Type> ? Type : never;

export const text: Reading<string> = (value) => (typeof value === 'string' ? value : undefined);

export const flag: Reading<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

/** Above this limit the last digits would be wrong. */
export const number: Reading<number> = (value) =>
  typeof value === 'number' && Math.abs(value) <= Number.MAX_SAFE_INTEGER ? value : undefined;

/** A date and time, ISO 8601. */
export const moment: Reading<string> = (value) =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value)) ? value : undefined;

/** A text of a closed set. One that the app doesn't know passes too: it equals none of those that it knows. */
export const oneOf = <Name extends string>() => text as Reading<Name>;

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

/** For what a record can do without, as long as something stands in its place. */
export const or =
  <Type>(read: Reading<Type>, otherwise: Type): Reading<Type> =>
  (value) =>
    read(value) ?? otherwise;

export const orNull =
  <Type>(read: Reading<Type>): Reading<Type | null> =>
  (value) =>
    value === null ? null : read(value);

/** Money and odds that nobody may mistake for 0: what can't be read is no number, and is drawn as a dash. */
export const sum = or(number, Number.NaN);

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

const without = (values: Values, name: string): Values => {
  const { [name]: _, ...others } = values;
  return others;
};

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
    for (const { name, read, isNeeded, isDecisive } of described) {
      const given = value[name];
      if (given === undefined && !isNeeded) continue;
      const field = read(given);
      if (field === given && field !== undefined) continue;
      if (field === undefined) {
        if (isNeeded || (isDecisive && given !== null)) return undefined;
        usable = without(usable, name);
      } else {
        if (usable === value) usable = { ...value };
        usable[name] = field;
      }
    }
    return usable as RecordOf<Described>;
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
  for (const item of items) if (read(item) !== item) return items.map((each) => read(each));
  return items;
};

/** What can't be used is left out. If that is all, there is no list: an empty one would say that there is nothing. */
export const list =
  <Item>(read: Reading<Item>): Reading<Item[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const items = readItems(value, read);
    if (items === value) return value;
    const usable = items.filter((item) => item !== undefined);
    return usable.length > 0 ? (usable as Item[]) : undefined;
  };

/** A list that would tell something else with one less: the conditions of a market, say. */
export const wholeList =
  <Item>(read: Reading<Item>): Reading<Item[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const items = readItems(value, read);
    return items.includes(undefined) ? undefined : (items as Item[]);
  };
