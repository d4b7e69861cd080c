/** @kept How a list could travel as one value. Here each of its elements has a key of its own. */
export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' } as const;

function* toPairs(value: unknown, key = ''): Generator<[key: string, value: string]> {
  if (value === null || value === undefined) return;
  if (value instanceof Date) yield [key, value.toISOString()];
  else if (Array.isArray(value)) for (const element of value) yield* toPairs(element, key);
  else if (typeof value === 'object')
    for (const [name, field] of Object.entries(value)) yield* toPairs(field, key ? `${key}.${name}` : name);
  else yield [key, String(value)];
}

/** The address with its query. What isn't there writes nothing; an empty text, 0 and false are written. */
export function setSearchParams(path: string, params: Record<string, unknown>) {
  const query = new URLSearchParams([...toPairs(params)]).toString();
  return query ? `${path}?${query}` : path;
}
