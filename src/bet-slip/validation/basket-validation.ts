import { put, select } from '@/core/store/effects';
import { selectFoundErrors } from '../selectors/readiness';
import { basketProviderActions as actions } from '../state/slice';

/** Checks the bet and stores the errors. The messages below the stake fields don't depend on this. */
export function* basketValidation(): Generator<unknown, string[], string[]> {
  const errors = yield* select(selectFoundErrors);
  yield put(actions.setFoundErrors({ errors }));
  return errors;
}
