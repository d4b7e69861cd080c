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

/** Registers the slice with the language of API requests. */
export const useLanguagesProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: languagesProviderSaga });
};

/**
 * Returns a function that changes the language of API requests. `LocalizationService` changes the language of the app.
 */
export const useChangeLanguage = () => {
  const dispatch = useAppDispatch();
  const changeLanguage = useCallback(
    (langCode: string) => void dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode })),
    [dispatch],
  );
  return { changeLanguage };
};

/** @kept Not used by this app, but by other apps that share this code and know `useLanguagesProvider` by this name. */
export { useLanguagesProvider as useInjectLanguagesStore };
