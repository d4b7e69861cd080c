import type { Sport } from '@/api/models/reference';
import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store/root-state';

type SelectSport = (state: RootState, id: number) => Sport | undefined;

/**
 * Finds a sport by its id. The feature that stores the sports provides the function, because this folder mustn't import
 * from it.
 */
export const selectSportSlot = createSlot<SelectSport>('tabs: sports by id', () => undefined);
