import { useEffect, useRef } from 'react';
import { getLastingRetryInterval } from '@/core/retry';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import { selectLanguagesFetchItems } from './selectors';
import { languagesProviderActions, reducer, sliceKey } from './slice';
import { languagesProviderSaga } from './workflow';

export {
  selectCurrentLangCode,
  selectCurrentLanguage,
  selectLanguages,
  selectLanguagesList,
} from './selectors';
export { languagesProviderActions } from './slice';

/** Registers the slice, and leaves it to the caller to make up for failures. */
export const useInjectLanguagesStore = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: languagesProviderSaga });
};

/** Holds the language that requests ask for. A failed switch is made up for by asking for the languages anew. */
export const useLanguagesProvider = () => {
  useInjectLanguagesStore();
  const dispatch = useAppDispatch();
  const { error, loading } = useAppSelector(selectLanguagesFetchItems);
  const failures = useRef(0);

  useEffect(() => {
    if (!loading && !error) failures.current = 0;
    if (!error) return;
    const retry = () => dispatch(languagesProviderActions.fetchLanguages({}));
    const timer = setTimeout(retry, getLastingRetryInterval(failures.current));
    failures.current += 1;
    return () => clearTimeout(timer);
  }, [error, loading, dispatch]);
};
