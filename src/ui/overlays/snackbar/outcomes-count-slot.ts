import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store/root-state';

/** Counts the outcomes in the bet slip, whose bar messages stand above. */
export const outcomesCountSlot = createSlot(
  'messages: outcomes in the bet slip',
  (_state: RootState): number => 0,
);
