import { isAnyOf } from '@reduxjs/toolkit';
import { accountProviderActions } from '@/account/provider/slice';
import { basketProviderActions } from '@/bet-slip/state/slice';
import { createSlice } from '@/core/store';
import { retryNow } from '@/core/store/app-return';
import { cashOutReducers } from './reducers/cash-out';
import { filterReducers } from './reducers/filters';
import { pageReducers } from './reducers/pages';
import { initialState, sliceKey } from './state';

/**
 * @kept Not used by this app, but by other apps that share this code. They need these values to set up their Redux
 * store.
 */
export { initialState, sliceKey } from './state';

const { makeBetSuccess, removePlacedBet } = basketProviderActions;

/** The user's bets, their filters and statistics, and the prices at which running bets can be cashed out. */
export const { actions: betsHistoryProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: { ...pageReducers, ...filterReducers, ...cashOutReducers },
  extraReducers: (builder) => {
    builder.addCase(accountProviderActions.resetUser, () => initialState);
    builder.addMatcher(isAnyOf(retryNow, makeBetSuccess, removePlacedBet), (state) => {
      state.changes += 1;
    });
  },
});
