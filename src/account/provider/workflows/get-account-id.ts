import { select, take } from '@/core/store/effects';
import { selectAccountId } from '../selectors';
import { accountProviderActions } from '../slice';

/** A step for workflows that need an account: waits for it. After a log-out there may still be none. */
export function* getAccountId(): Generator<unknown, string | undefined, string | undefined> {
  const id = yield* select(selectAccountId);
  if (id) return id;
  yield take(accountProviderActions.getDefaultAccountSuccess);
  return yield* select(selectAccountId);
}
