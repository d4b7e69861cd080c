import type { RootState } from '@/core/store';
import { initialState } from '../state';

/** Before the slice is registered nobody is signed in. */
export const selectData = (state: RootState) => (state.accountProvider ?? initialState).data;
export const selectLayout = (state: RootState) => (state.accountProvider ?? initialState).layout;
