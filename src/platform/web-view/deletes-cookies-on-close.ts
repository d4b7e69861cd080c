/** True because closing a private page deletes its cookies. */
export const deletesCookiesOnClose = true;
