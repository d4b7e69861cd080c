import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { LogoItem, LogoList } from '@/api/models/logos';
import { createSlice, type PayloadAction } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { LogoEntityType } from '@/core/wire';

export type LogoEntries = Record<number, LogoItem>;

interface LogosState {
  logos: Record<LogoEntityType, { entries: LogoEntries; fetchItems: RequestState }>;
}

declare module '@/core/store/root-state' {
  interface RootState {
    logosProvider: LogosState;
  }
}

export const sliceKey = 'logosProvider';

const noLogos = { entries: {}, fetchItems: requestInitialState };

export const initialState: LogosState = {
  logos: {
    [LogoEntityType.Competitor]: noLogos,
    [LogoEntityType.Tournament]: noLogos,
    [LogoEntityType.Player]: noLogos,
  },
};

const slice = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchLogo: ({ logos }, { payload }: PayloadAction<{ ids: number[]; entityType: LogoEntityType }>) => {
      logos[payload.entityType].fetchItems.loading = true;
    },
    fetchLogoSuccess: ({ logos }, { payload }: PayloadAction<{ resData: LogoList }>) => {
      const { entries, fetchItems } = logos[payload.resData.entityType];
      // Only replace a stored logo if it has changed, because a new object re-renders everything that shows the logo.
      for (const item of payload.resData.items) {
        if (!isEqual(entries[item.entityId], item)) entries[item.entityId] = item;
      }
      fetchItems.loading = false;
    },
    fetchLogoError: (
      { logos },
      { payload }: PayloadAction<ErrorPayload & { entityType: LogoEntityType }>,
    ) => {
      const { entityType, ...error } = payload;
      logos[entityType].fetchItems.loading = false;
      logos[entityType].fetchItems.error = error;
    },
  },
});

export const { actions: logosProviderActions, reducer } = slice;
