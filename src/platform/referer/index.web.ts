/** Does nothing, because browsers don't let an app set the `Referer` header. */
export const setReferer = (_headers: object) => {};
