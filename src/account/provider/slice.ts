import { createSlice } from '@/core/store';
import { passwordReducers, verificationReducers } from './reducers/forms';
import { gameTokenReducers } from './reducers/game-tokens';
import { moneyReducers } from './reducers/money';
import { userReducers } from './reducers/user';
import { type AccountState, initialState } from './state';

/** @kept */
export { initialState } from './state';

declare module '@/core/store/root-state' {
  interface RootState {
    accountProvider: AccountState;
  }
}

export const sliceKey = 'accountProvider';

/** Who is signed in, and what the account holds. */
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
