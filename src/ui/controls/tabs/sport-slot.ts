import type { Sport } from '@/api/models/reference';
import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store/root-state';

type SelectSport = (state: RootState, id: number) => Sport | undefined;

/** Selects a sport by its id. The feature that stores the sports fills this slot. */
export const selectSportSlot = createSlot<SelectSport>('tabs: sports by id', () => undefined);
