import type { RootState } from '@/core/store';
import { initialState } from '../state';

/** Returns the signed-in user's profile, balance, coupons and so on. */
export const selectData = (state: RootState) => (state.accountProvider ?? initialState).data;
export const selectLayout = (state: RootState) => (state.accountProvider ?? initialState).layout;
