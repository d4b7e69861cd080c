import type { RootState } from '@/core/store';
import { initialState } from '../state';

export const selectData = (state: RootState) => (state.balanceProvider ?? initialState).data;
export const selectLayout = (state: RootState) => (state.balanceProvider ?? initialState).layout;
