import { put, select } from '@/core/store/effects';
import { selectFoundErrors } from '../selectors/readiness';
import { basketProviderActions as actions } from '../state/slice';

/**
 * Returns the codes of the errors that prevent the bet. Also stores the codes, so that the app can show messages about
 * them.
 */
export function* basketValidation(): Generator<unknown, string[], string[]> {
  const errors = yield* select(selectFoundErrors);
  yield put(actions.setFoundErrors({ errors }));
  return errors;
}
