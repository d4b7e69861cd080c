import { useMemo } from 'react';
import { isNumeric } from '@/core/amounts/numbers';

type Flags<Name extends string> = { readonly [Key in Name as `is${Key}`]: boolean };

/** Returns a flag for each name of an enum. For example, `isACTIVE` is true if `value` is `table.ACTIVE`. */
export const useEnum = <Name extends string, Value>(table: Readonly<Record<Name, Value>>, value: Value) =>
  useMemo(() => {
    // TypeScript's numeric enums also contain the reverse mapping from number to name.
    const names = (Object.keys(table) as Name[]).filter((name) => !isNumeric(name));
    const flags = names.map((name) => [`is${name}`, { value: table[name] === value }]);
    return Object.defineProperties({}, Object.fromEntries(flags)) as Flags<Name>;
  }, [table, value]);
