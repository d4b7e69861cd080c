import { useInterval } from '@/core/hooks/useInterval';
import { MIN_INTERVAL } from '@/core/retry';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { selectLanguagesFetchItems } from './selectors';
import { languagesProviderActions, reducer, sliceKey } from './slice';
import { languagesProviderSaga } from './workflow';

export { selectCurrentLangCode } from './selectors';
export { languagesProviderActions } from './slice';

/** Holds the language that requests ask for. A failed switch is made up for by asking for the languages anew. */
export const useLanguagesProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: languagesProviderSaga });
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => !!selectLanguagesFetchItems(state).error);
  useInterval(() => dispatch(languagesProviderActions.fetchLanguages({})), hasFailed ? MIN_INTERVAL : null);
};
