import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store';

/** Returns whether a user is signed in. If not, screens that need an account don't open. */
export const isUserSignedInSlot = createSlot<(state: RootState) => boolean>(
  'navigation: is a user signed in',
  () => false,
);
