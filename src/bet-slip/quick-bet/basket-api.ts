import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query';
import type { NewBetList } from '@/api/models/bets';
import { store } from '@/core/store';
import { makeBet } from '../server/bets';

declare module '@/core/store/root-state' {
  interface RootState {
    /** Absent before the first quick bet. */
    basketApi: ReturnType<typeof basketApi.reducer>;
  }
}

interface MakeBetRequest {
  newBetList: NewBetList;
  locale: string;
}

/** Keeps the state of each quick bet. */
export const basketApi = createApi({
  reducerPath: 'basketApi',
  baseQuery: fakeBaseQuery<unknown>(),
  endpoints: ({ mutation }) => ({
    makeBet: mutation<unknown, MakeBetRequest>({
      queryFn: async (request) => {
        try {
          const { data } = await makeBet(request);
          return { data: data ?? null };
        } catch (error) {
          return { error };
        }
      },
    }),
  }),
});

store.addMiddleware(basketApi.middleware);
store.injectReducer(basketApi.reducerPath, basketApi.reducer);
