/** Selectors return this array instead of a missing list. It is always the same object, so components don't redraw. */
export const EMPTY_ARRAY = Object.freeze([]) as never[];
