import type { RootState } from '@/core/store';
import { initialState } from '../state';

/** Returns the account's part of the store, or the data of a guest until this part is registered. */
export const selectData = (state: RootState) => (state.accountProvider ?? initialState).data;
export const selectLayout = (state: RootState) => (state.accountProvider ?? initialState).layout;
