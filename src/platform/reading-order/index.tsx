/**
 * A row of a list that reuses rows while scrolling. In browsers, screen readers and the Tab key follow the order in
 * which the rows were created, so the rows must be sorted. Phones follow the visible order and need nothing.
 */
export const OrderedRow = undefined;
