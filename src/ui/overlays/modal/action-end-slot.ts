import type { UnknownAction } from '@reduxjs/toolkit';
import { createPlace } from '@/core/slots';

/** Makes the action that follows every action dialog, however it was closed. */
export const actionEndPlace = createPlace<(() => UnknownAction) | undefined>(
  'modal: what follows an action dialog',
  undefined,
);
