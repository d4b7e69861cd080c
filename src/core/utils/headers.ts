function getEntry(record: unknown, key: string): unknown {
  return typeof record === 'object' && record !== null ? Reflect.get(record, key) : undefined;
}

/** A header of the answer that a thrown request error carries, or of a header map when `fromError` is false. */
export function getHeadersFetch(source: unknown, name: string, fromError = true): string | undefined {
  const headers = fromError ? getEntry(getEntry(source, 'response'), 'headers') : source;
  const value = getEntry(headers, name);
  return typeof value === 'string' ? value : undefined;
}
