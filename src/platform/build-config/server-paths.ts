import type { BuildValues } from './types';

/** A phone has no page whose server a path could belong to: the build names that server. */
export const placeOnServer = (values: BuildValues = {}): BuildValues => {
  const server = values.SERVER_URL?.replace(/\/+$/, '') ?? '';
  const place = (value: string) => (value.startsWith('/') ? server + value : value);
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, place(value)]));
};
