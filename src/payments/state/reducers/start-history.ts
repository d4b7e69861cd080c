import { isEqual } from '@/core/utils/is-equal';
import type { History } from '../state';

/** Marks the payment history as loading. Deletes the current rows if they belong to a different filter. */
export const startHistory = <Query extends object>(history: History<Query>, query: Query) => {
  if (!isEqual(history.query, query)) {
    history.items = [];
    history.fetchItems.error = null;
  }
  history.query = query;
  // Keep the last error until a response arrives, so that the user still sees the error message during the next
  // request.
  history.fetchItems.loading = true;
};
