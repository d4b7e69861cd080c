const getQuery = (address: string) => address.split('?')[1] ?? '';

/** What the address's query tells. */
export const urlParams = (address: string) => new URLSearchParams(getQuery(address));

export const containsKey = (address: string, key: string) => urlParams(address).has(key);

/** Whether the address is the base, with whatever query. */
export const isRedirected = (address: string, base: string) => address.split('?')[0] === base;
