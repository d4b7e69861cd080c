import type { RootState } from '@/core/store';
import { initialState } from '../state';

/** Returns the data of a guest until the slice is registered. */
export const selectData = (state: RootState) => (state.accountProvider ?? initialState).data;
export const selectLayout = (state: RootState) => (state.accountProvider ?? initialState).layout;
