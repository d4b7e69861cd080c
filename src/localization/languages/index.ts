import { useCallback } from 'react';
import { useAppDispatch, useInjectReducer, useInjectSaga } from '@/core/store';
import { languagesProviderActions, reducer, sliceKey } from './slice';
import { languagesProviderSaga } from './workflow';

export {
  selectCurrentLangCode,
  selectCurrentLanguage,
  selectLanguages,
  selectLanguagesList,
} from './selectors';
export { languagesProviderActions } from './slice';

/** Holds the language that requests ask for. */
export const useLanguagesProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: languagesProviderSaga });
};

/** For requests. What is read is in the language of the localization service. */
export const useChangeLanguage = () => {
  const dispatch = useAppDispatch();
  const changeLanguage = useCallback(
    (langCode: string) => void dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode })),
    [dispatch],
  );
  return { changeLanguage };
};

/** @kept */
export { useLanguagesProvider as useInjectLanguagesStore };
