import { createPlace } from '@/core/slots';
import type { RootState } from '@/core/store';

/** Whether somebody is signed in: private screens open for users only. */
export const isUserSignedInPlace = createPlace<(state: RootState) => boolean>(
  'navigation: is a user signed in',
  () => false,
);
