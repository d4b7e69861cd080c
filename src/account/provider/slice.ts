import { createSlice } from '@/core/store';
import { passwordReducers, verificationReducers } from './reducers/forms';
import { gameTokenReducers } from './reducers/game-tokens';
import { moneyReducers } from './reducers/money';
import { userReducers } from './reducers/user';
import { type AccountState, initialState } from './state';

/**
 * @kept Not used by this app, but by other apps that share this code. They import the initial state of the user and the
 * account to create their Redux store.
 */
export { initialState } from './state';

declare module '@/core/store/root-state' {
  interface RootState {
    accountProvider: AccountState;
  }
}

export const sliceKey = 'accountProvider';

/** Holds the signed-in user, the account and its balance. */
export const { actions: accountProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    ...userReducers,
    ...moneyReducers,
    ...gameTokenReducers,
    ...verificationReducers,
    ...passwordReducers,
  },
});
