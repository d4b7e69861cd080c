/** Whether the value is one of the table's, as when it comes from an address or a store on the device. */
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

/** Whether any value of the record holds something. Numbers and booleans never do: {count: 3} is empty. */
export function checkIsNotEmptyOneObjectValue(record: object): boolean {
  return Object.values(record).some(hasContent);
}
