/** A phone has no page that an address could be relative to. */
export const toAbsoluteAddress = (address: string) => address;

const none = { query: '', dropQuery: () => {} };
/** From the question mark of the page's own address on, and the way to take it away. */
export const usePageQuery = () => none;
