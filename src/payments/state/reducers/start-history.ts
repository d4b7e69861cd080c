import { startRequest } from '@/api/errors';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import type { History } from '../state';

/** Rows that answer another question would stand under the wrong name. */
export const startHistory = <Query extends object>(history: History<Query>, query: Query) => {
  if (!isEqualDepth(history.query, query)) history.items = [];
  history.query = query;
  startRequest(history.fetchItems);
};
