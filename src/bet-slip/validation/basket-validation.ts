import { put, select } from '@/core/store/effects';
import { selectFoundErrors } from '../selectors/readiness';
import { basketProviderActions as actions } from '../state/slice';

/** Keeps what is wrong with the stakes. The messages under their fields need no check: they are read from the stakes. */
export function* basketValidation(): Generator<unknown, string[], string[]> {
  const errors = yield* select(selectFoundErrors);
  yield put(actions.setFoundErrors({ errors }));
  return errors;
}
