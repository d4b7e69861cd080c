/** What selectors give for a missing list: always the same one, so that nothing is drawn again for it. */
export const EMPTY_ARRAY = Object.freeze([]) as never[];
