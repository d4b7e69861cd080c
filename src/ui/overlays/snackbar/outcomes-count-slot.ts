import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store/root-state';

/** Counts the outcomes in the bet slip. If there are any, messages move up to stay above the slip's bar. */
export const outcomesCountSlot = createSlot(
  'messages: outcomes in the bet slip',
  (_state: RootState): number => 0,
);
