/**
 * Lists on phones need no special component for their rows, because screen readers follow the visible order. In
 * browsers, `index.web.tsx` sorts the rows.
 */
export const OrderedRow = undefined;
