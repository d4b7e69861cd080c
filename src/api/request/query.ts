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
export function setSearchParams(path: string, params: Record<string, unknown>) {
  const query = new URLSearchParams([...toPairs(params)]).toString();
  return query ? `${path}?${query}` : path;
}
