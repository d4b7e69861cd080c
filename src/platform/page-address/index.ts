/** A phone has no page that an address could be relative to. */
export const toAbsoluteAddress = (address: string) => address;
