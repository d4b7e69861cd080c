import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './slice';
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

/** @kept */
export { useLanguagesProvider as useInjectLanguagesStore };
