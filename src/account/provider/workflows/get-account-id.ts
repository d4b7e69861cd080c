import { select, take } from '@/core/store/effects';
import { selectAccountId } from '../selectors';
import { accountProviderActions } from '../slice';

/**
 * Returns the id of the account, and waits for the account if necessary. Returns nothing if the user logs out
 * meanwhile.
 */
export function* getAccountId(): Generator<unknown, string | undefined, string | undefined> {
  const id = yield* select(selectAccountId);
  if (id) return id;
  yield take(accountProviderActions.getDefaultAccountSuccess);
  return yield* select(selectAccountId);
}
