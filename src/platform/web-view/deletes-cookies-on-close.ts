/** True because the log-in page opens in private mode. Its cookies are deleted when it closes. */
export const deletesCookiesOnClose = true;
