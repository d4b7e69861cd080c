import { buildConfig } from '@/platform/build-config';

// Use these functions only for requests to the authorization server. They write a list as one parameter, but the
// betting server expects a separate parameter for each item.

type Fields = Record<string, unknown>;

const JSONifyReq = (request: Fields): Fields =>
  Object.fromEntries(
    Object.entries(request).map(([name, value]) => [name, value instanceof Date ? value.toJSON() : value]),
  );

/** Writes fields as "name=value" pairs. Joins the items of a list by commas, and leaves out null and undefined. */
export const req2params = (request: Fields) =>
  Object.entries(request)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

export const req2url = (address: string, request?: Fields | null) => {
  const params = req2params(JSONifyReq(request ?? {}));
  return params ? `${address}?${params}` : address;
};

/** Returns the credentials by which the app itself, rather than the user, signs in to the authorization server. */
export const basicAuthToken = () => {
  const { CLIENT_ID = '', CLIENT_SECRET = '' } = buildConfig;
  const bytes = new TextEncoder().encode(`${CLIENT_ID}:${CLIENT_SECRET}`);
  return btoa(String.fromCharCode(...bytes));
};
