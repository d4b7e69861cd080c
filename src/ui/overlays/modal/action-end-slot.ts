import type { UnknownAction } from '@reduxjs/toolkit';
import { createSlot } from '@/core/slots';

/** Makes the action that follows every action dialog, however it was closed. */
export const actionEndSlot = createSlot<(() => UnknownAction) | undefined>(
  'modal: what follows an action dialog',
  undefined,
);
