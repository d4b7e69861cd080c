import type { RootState } from '@/core/store';
import { initialState } from '../state';

/**
 * Returns the data of the signed-in user. Before the slice with this data is registered, returns the data of a guest.
 */
export const selectData = (state: RootState) => (state.accountProvider ?? initialState).data;
export const selectLayout = (state: RootState) => (state.accountProvider ?? initialState).layout;
