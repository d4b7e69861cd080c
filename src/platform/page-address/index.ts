/** Returns the address unchanged, because a phone has no page that an address could be relative to. */
export const toAbsoluteAddress = (address: string) => address;

const none = { query: '', dropQuery: () => {} };
/** Always empty on phones, which have no page address. */
export const usePageQuery = () => none;
