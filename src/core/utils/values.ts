/** Returns whether `value` is one of the values in `table`. */
export function enumIncludes<Member>(
  table: Readonly<Record<string, Member>>,
  value: unknown,
): value is Member {
  const members: unknown[] = Object.values(table);
  return members.includes(value);
}

function hasContent(value: unknown): boolean {
  if (typeof value === 'string' || Array.isArray(value)) return value.length > 0;
  if (value instanceof Map || value instanceof Set) return value.size > 0;
  return typeof value === 'object' && value !== null && Object.keys(value).length > 0;
}

/** Returns whether any value of the object is a non-empty text, list or object. Numbers and booleans don't count. */
export function checkIsNotEmptyOneObjectValue(record: object): boolean {
  return Object.values(record).some(hasContent);
}
