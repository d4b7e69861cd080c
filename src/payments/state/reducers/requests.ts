import type { ErrorPayload, RequestState } from '@/api/errors';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import type { History } from '../state';

export const start = (request: RequestState) => {
  request.loading = true;
  request.error = null;
};

export const end = (request: RequestState, error: ErrorPayload | null = null) => {
  request.loading = false;
  request.error = error;
};

/** Rows that answer another question would stand under the wrong name. */
export const startHistory = <Query extends object>(history: History<Query>, query: Query) => {
  if (!isEqualDepth(history.query, query)) history.items = [];
  history.query = query;
  start(history.fetchItems);
};
