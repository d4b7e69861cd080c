/** Returns the address unchanged, because a phone has no page that an address could be relative to. */
export const toAbsoluteAddress = (address: string) => address;

/** Returns an empty path, because only the browser version of the app has a page address. */
export const readPath = () => '';

/** Does nothing on phones. */
export const dropPath = () => {};

const none = { query: '', dropQuery: () => {} };
/** Returns an empty query, because only the browser version of the app has a page address. */
export const usePageQuery = () => none;
