/** At once: a tab that opens later than the press looks like an advertisement, and is blocked. */
export const openAddress = async (address: string) => {
  window.open(address, '_blank', 'noopener');
};
