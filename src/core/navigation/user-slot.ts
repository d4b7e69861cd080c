import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store';

/** Whether somebody is signed in: private screens open for users only. */
export const isUserSignedInSlot = createSlot<(state: RootState) => boolean>(
  'navigation: is a user signed in',
  () => false,
);
