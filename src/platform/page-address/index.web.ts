/** The address as the browser will tell it, when the build gave a path of the page's own server. */
export const toAbsoluteAddress = (address: string) => new URL(address, window.location.href).href;
