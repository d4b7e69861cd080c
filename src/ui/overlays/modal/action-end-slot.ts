import type { UnknownAction } from '@reduxjs/toolkit';
import { createSlot } from '@/core/slots';

/**
 * Creates the Redux action that is dispatched whenever a dialog with a question closes. For example, the action forgets
 * the cash-out that the user was asked to confirm.
 */
export const actionEndSlot = createSlot<(() => UnknownAction) | undefined>(
  'modal: what follows an action dialog',
  undefined,
);
