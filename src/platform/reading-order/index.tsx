/**
 * A row of a list that uses the rows which leave for others. Browsers read such rows in the order in which they were
 * first drawn, to screen readers and to the Tab key. Phones go by what is seen, and need nothing.
 */
export const OrderedRow = undefined;
