import { isEqual } from '@/core/utils/is-equal';
import type { History } from '../state';

/** Marks the payment history as loading. Deletes the current rows if they belong to a different filter. */
export const startHistory = <Query extends object>(history: History<Query>, query: Query) => {
  if (!isEqual(history.query, query)) {
    history.items = [];
    history.fetchItems.error = null;
  }
  history.query = query;
  // Keep the last error until a response arrives, so that the payment history doesn't look empty.
  history.fetchItems.loading = true;
};
