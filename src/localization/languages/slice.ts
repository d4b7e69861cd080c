import {
  type ErrorPayload,
  endRequest,
  type RequestState,
  requestInitialState,
  startRequest,
} from '@/api/errors';
import type { Language } from '@/api/models/reference';
import type { RetryOptions } from '@/core/retry';
import { createSlice, type PayloadAction } from '@/core/store';

export interface LanguagesState {
  /** The server's languages by their codes in small letters. */
  languages: Record<string, Language>;
  /** The code of the language in which the server sends its texts. */
  currentLangCode: string | undefined;
  fetchItems: RequestState;
}

declare module '@/core/store/root-state' {
  interface RootState {
    languagesProvider: LanguagesState;
  }
}

export const sliceKey = 'languagesProvider';

export const initialState: LanguagesState = {
  languages: {},
  currentLangCode: '',
  fetchItems: { ...requestInitialState, loading: true },
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    /** @kept This app never dispatches this action. */
    fetchLanguages: ({ fetchItems }, _: PayloadAction<Record<string, never>>) => startRequest(fetchItems),
    /** @kept This app never dispatches this action. */
    fetchLanguagesV2: ({ fetchItems }, _: PayloadAction<RetryOptions>) => startRequest(fetchItems),
    fetchLanguagesSuccess: (state, { payload }: PayloadAction<{ languages: { items: Language[] } }>) => {
      const languages = payload.languages.items.map((item) => ({ ...item, code: item.code.toLowerCase() }));
      state.languages = Object.fromEntries(languages.map((language) => [language.code, language]));
      endRequest(state.fetchItems);
      state.fetchItems.loaded = true;
    },
    fetchLanguagesError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(fetchItems, payload),
    /**
     * @kept Not used by this app, but by other apps that share this code and load the languages without
     * `fetchLanguages`.
     */
    setLanguages: (
      state,
      { payload }: PayloadAction<{ data: Pick<LanguagesState, 'languages' | 'fetchItems'> }>,
    ) => {
      Object.assign(state, payload.data);
    },
    /**
     * @kept Not used by this app, but by other apps that share this code and already know the language when they create
     * the store.
     */
    setLanguagesInitialState: (state, { payload }: PayloadAction<{ langCode: string }>) => {
      state.currentLangCode = payload.langCode;
    },
    setCurrentLanguageCode: (state, { payload }: PayloadAction<{ langCode?: string }>) => {
      state.currentLangCode = payload.langCode;
    },
  },
});

export const { actions: languagesProviderActions, reducer } = slice;
