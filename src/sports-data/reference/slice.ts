import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import { globalConfig } from '@/core/config';
import type { RetryOptions } from '@/core/retry';
import { createSlice, type PayloadAction } from '@/core/store';
import { listsToStore } from './converters';
import { emptyEntries, type ReferenceEntries, type ReferenceLists } from './entries';

interface CommonDataState {
  fetchItems: RequestState;
  /** What has come since the last full fetch. */
  entries: ReferenceEntries;
  /** What is read: in a new language the former one's lists stand until theirs have come. */
  shownEntries: ReferenceEntries;
}

declare module '@/core/store/root-state' {
  interface RootState {
    commonDataProvider: CommonDataState;
  }
}

export const sliceKey = 'commonDataProvider';

export const initialState: CommonDataState = {
  fetchItems: requestInitialState,
  entries: emptyEntries,
  shownEntries: emptyEntries,
};

const startRequest = ({ fetchItems }: CommonDataState) => {
  fetchItems.loading = true;
  fetchItems.error = null;
};

const endRequest = ({ fetchItems }: CommonDataState) => {
  fetchItems.loading = false;
  fetchItems.error = null;
  fetchItems.loaded = true;
};

/** The virtual categories in the form that the chosen computation of outcomes reads. */
const toCurrentForm = (lists: Partial<ReferenceLists>) =>
  listsToStore(lists, { newOutcomesStruct: globalConfig.FEATURE_FLAGS.NEW_OUTCOMES_STRUCT_ENABLED });

const storeEntries = (state: CommonDataState, entries: Partial<ReferenceEntries>) => {
  Object.assign(state.entries, entries);
  Object.assign(state.shownEntries, entries);
};

type ListsAction = PayloadAction<{ entries: Partial<ReferenceLists> }>;

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    /** Asks for all lists in the current language. */
    fetchCommonData: (state) => {
      startRequest(state);
      state.entries = emptyEntries;
    },
    fetchCommonDataV2: (state, _: PayloadAction<RetryOptions>) => startRequest(state),
    /** Asks for the lists that are still missing. */
    refetchCommonData: () => {},
    fetchCommonDataSuccess: (state, { payload }: ListsAction) => {
      endRequest(state);
      // A copy: another round may have filled them already, and the constant itself can't be written to.
      state.entries = { ...emptyEntries };
      storeEntries(state, toCurrentForm(payload.entries));
    },
    /** The lists follow in an action of their own. */
    fetchCommonDataSuccessNew: endRequest,
    fetchCommonDataError: ({ fetchItems }, { payload }: PayloadAction<ErrorPayload>) => {
      fetchItems.loading = false;
      fetchItems.error = payload;
    },
    /** @kept Takes over what was loaded elsewhere. */
    setCommonData: (
      state,
      { payload }: PayloadAction<{ data: Pick<CommonDataState, 'fetchItems' | 'entries'> }>,
    ) => {
      Object.assign(state, payload.data);
      state.shownEntries = payload.data.entries;
    },
    setCommonDataEntries: (state, { payload }: ListsAction) =>
      storeEntries(state, listsToStore(payload.entries)),
    setCommonDataEntriesV2: (state, { payload }: ListsAction) =>
      storeEntries(state, toCurrentForm(payload.entries)),
  },
});

export const { actions: commonDataProviderActions, reducer } = slice;
