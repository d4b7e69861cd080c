import { isEqual } from '@/core/utils/is-equal';
import type { History } from '../state';

/** Marks the payment history as loading. Deletes the current rows if they belong to a different filter. */
export const startHistory = <Query extends object>(history: History<Query>, query: Query) => {
  if (!isEqual(history.query, query)) {
    history.items = [];
    history.fetchItems.error = null;
  }
  history.query = query;
  // Don't reset the error, so that the user still sees its message while the payment history loads again.
  history.fetchItems.loading = true;
};
