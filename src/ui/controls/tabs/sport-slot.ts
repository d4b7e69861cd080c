import type { Sport } from '@/api/models/reference';
import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store/root-state';

type SelectSport = (state: RootState, id: number) => Sport | undefined;

/**
 * Finds a sport by its id. A file in `app/features/` sets this function at start-up, because UI components mustn't
 * import from the feature that stores the sports.
 */
export const selectSportSlot = createSlot<SelectSport>('tabs: sports by id', () => undefined);
