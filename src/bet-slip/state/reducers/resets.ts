import { createNextState, current } from '@reduxjs/toolkit';
import type { PayloadAction } from '@/core/store';
import { emptySlip, removeSubmittedBet } from '../outcomes-change';
import { type BasketState, initialState } from '../state';

/**
 * Names of fields in `BasketState`, such as "system.size". `resetStateWithSavedFields` resets all fields except these,
 * and `resetStateByFields` resets only these.
 */
type Fields = PayloadAction<{ fields: readonly string[] }>;

type Branch = Record<string, unknown>;

const readPath = (state: BasketState, path: readonly string[]) =>
  path.reduce<unknown>((branch, name) => (branch as Branch)[name], state);

const copyField = (from: BasketState, to: BasketState, field: string) => {
  const path = field.split('.');
  const name = path.pop() ?? '';
  (readPath(to, path) as Branch)[name] = (readPath(from, path) as Branch)[name];
};

export const resetReducers = {
  /** Empties the bet slip. With `saveUnSubmittedOutcomes`, removes only the bet that was just placed. */
  resetState: (
    state: BasketState,
    { payload }: PayloadAction<{ saveUnSubmittedOutcomes?: boolean } | undefined>,
  ) => {
    if (!payload?.saveUnSubmittedOutcomes) return emptySlip(state);
    removeSubmittedBet(state);
  },
  /** @kept Not used by this app, but by other apps that share this code and empty the slip except for some fields. */
  resetStateWithSavedFields: (state: BasketState, { payload }: Fields) => {
    const before = current(state);
    const saved = payload.fields.filter((field) => readPath(before, field.split('.')));
    return createNextState(emptySlip(before), (fresh) => {
      for (const field of saved) copyField(before, fresh, field);
    });
  },
  /** @kept Not used by this app, but by other apps that share this code and reset single fields of the slip. */
  resetStateByFields: (state: BasketState, { payload }: Fields) => {
    for (const field of payload.fields) copyField(initialState, state, field);
  },
};
