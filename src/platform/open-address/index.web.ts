/**
 * Opens the address in a new tab. Call this directly in the press handler, because browsers block tabs that open later
 * as advertisements.
 */
export const openAddress = async (address: string) => {
  window.open(address, '_blank', 'noopener');
};
