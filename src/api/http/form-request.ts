import { buildConfig } from '@/platform/build-config';

// The authorization server reads forms, whose rules are not those of the betting server's queries.

type Fields = Record<string, unknown>;

const JSONifyReq = (request: Fields): Fields =>
  Object.fromEntries(
    Object.entries(request).map(([name, value]) => [name, value instanceof Date ? value.toJSON() : value]),
  );

/** The fields as text; a list is one value. What isn't there writes nothing. */
export const req2params = (request: Fields) =>
  Object.entries(request)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

export const req2url = (address: string, request?: Fields | null) => {
  const params = req2params(JSONifyReq(request ?? {}));
  return params ? `${address}?${params}` : address;
};

/** The app's own credentials at the authorization server. */
export const basicAuthToken = () => {
  const { CLIENT_ID = '', CLIENT_SECRET = '' } = buildConfig;
  const bytes = new TextEncoder().encode(`${CLIENT_ID}:${CLIENT_SECRET}`);
  return btoa(String.fromCharCode(...bytes));
};
