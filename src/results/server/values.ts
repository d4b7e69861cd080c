/** The results of a page. */
export const MIN_PAGE_SIZE = 20;

/** Of all events that have begun, as requests name them. */
export const defaultResultsStatuses = [
  'TRADING',
  'SUSPENDED',
  'OPEN',
  'CANCELLED',
  'INTERRUPTED',
  'POSTPONED',
  'ENDED',
  'CLOSED',
];
