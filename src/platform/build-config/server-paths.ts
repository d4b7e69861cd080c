import type { BuildValues } from './types';

/** Adds `SERVER_URL` to values such as "/api", because phones need complete URLs. */
export const placeOnServer = (values: BuildValues = {}): BuildValues => {
  const server = values.SERVER_URL?.replace(/\/+$/, '') ?? '';
  const toAddress = (value: string) => (value.startsWith('/') ? server + value : value);
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, toAddress(value)]));
};
