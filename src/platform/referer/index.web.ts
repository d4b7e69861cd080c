/** Does nothing, because only the browser may set this header. */
export const setReferer = (_headers: object) => {};
