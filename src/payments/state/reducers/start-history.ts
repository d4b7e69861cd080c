import { isEqual } from '@/core/utils/is-equal';
import type { History } from '../state';

/** Rows that answer another question would stand under the wrong name. */
export const startHistory = <Query extends object>(history: History<Query>, query: Query) => {
  if (!isEqual(history.query, query)) {
    history.items = [];
    history.fetchItems.error = null;
  }
  history.query = query;
  // Until there is an answer it is known that the last one is missing.
  history.fetchItems.loading = true;
};
