import type { UnknownAction } from '@reduxjs/toolkit';
import { createSlot } from '@/core/slots';

/** Creates the Redux action that is dispatched whenever a `ModalAction` dialog closes. */
export const actionEndSlot = createSlot<(() => UnknownAction) | undefined>(
  'modal: what follows an action dialog',
  undefined,
);
