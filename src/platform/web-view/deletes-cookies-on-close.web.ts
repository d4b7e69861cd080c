/** False because pages in an iframe use the browser's cookies, which the app can't delete. */
export const deletesCookiesOnClose = false;
