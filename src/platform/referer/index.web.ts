/** A page can't set this header: the browser names the page itself. */
export const setReferer = (_headers: object) => {};
