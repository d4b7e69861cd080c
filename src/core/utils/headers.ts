function getEntry(record: unknown, key: string): unknown {
  return typeof record === 'object' && record !== null ? Reflect.get(record, key) : undefined;
}

/**
 * Returns a response header. `source` is the error of a failed request or, if `fromError` is false, the headers
 * themselves.
 */
export function getHeadersFetch(source: unknown, name: string, fromError = true): string | undefined {
  const headers = fromError ? getEntry(getEntry(source, 'response'), 'headers') : source;
  const value = getEntry(headers, name);
  return typeof value === 'string' ? value : undefined;
}
