import type { Sport } from '@/api/models/reference';
import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store/root-state';

type SelectSport = (state: RootState, id: number) => Sport | undefined;

/** Where the tabs of sports learn what their ids stand for. */
export const selectSportSlot = createSlot<SelectSport>('tabs: sports by id', () => undefined);
