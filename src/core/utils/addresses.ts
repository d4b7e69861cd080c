const getQuery = (address: string) => address.split('?')[1] ?? '';

/** What the address's query tells. */
export const urlParams = (address: string) => new URLSearchParams(getQuery(address));

/** @kept */
export const containsKey = (address: string, key: string) => urlParams(address).has(key);

/** Whether the address is the base, with whatever query. */
export const isRedirected = (address: string, base: string) => address.split('?')[0] === base;

/** Servers read forms by RFC 3986; the language's own function leaves five marks as they are. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

export const encodeForm = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, text]) => `${encode(name)}=${encode(text)}`)
    .join('&');
