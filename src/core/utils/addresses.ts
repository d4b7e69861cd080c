/** Leaves out the fragment, which browsers keep when a page redirects to another address. */
const getQuery = (address: string) => address.split('?')[1]?.split('#')[0] ?? '';

/** Returns the path and the fragment, without the host and the query. */
export const getPath = (address: string) =>
  address.replace(/^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i, '').replace(/\?[^#]*/, '');

export const urlParams = (address: string) => new URLSearchParams(getQuery(address));

/** @kept Not used by this app, but by a separate web client. Returns whether the address has this query parameter. */
export const containsKey = (address: string, key: string) => urlParams(address).has(key);

/**
 * Returns whether a page has been redirected to the target. Ignores the query, to which servers add data such as an
 * authorization code.
 */
export const isRedirected = (address: string, target: string) => address.split('?')[0] === target;

/** Works like `encodeURIComponent`, but also encodes the characters !'()*, because RFC 3986 reserves them. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

export const encodeForm = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, text]) => `${encode(name)}=${encode(text)}`)
    .join('&');
