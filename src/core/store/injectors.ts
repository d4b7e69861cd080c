import type { Reducer, StoreEnhancer, UnknownAction } from '@reduxjs/toolkit';
import type { Saga, Task } from 'redux-saga';

export type State = Record<string, unknown>;
export type SliceReducers = Record<string, Reducer>;

export interface Injectors {
  /** Gives the slice its entry in the state at once; a key that has one keeps it. */
  injectReducer(key: string, reducer: Reducer): void;
  /** Starts the workflow, unless one runs under the key already. */
  injectSaga(key: string, saga: Saga): void;
}

interface InjectorsOptions {
  createReducer(slices: SliceReducers): Reducer<State>;
  runSaga(saga: Saga): Task;
}

const PROBE: UnknownAction = { type: '@@slice/probe' };

/**
 * Slices are registered while components draw, when subscribers must not be called: so nothing is dispatched.
 * A new slice's initial state is laid over the state as it is read, and joins the stored one with the next action.
 */
export const injectorsEnhancer =
  ({ createReducer, runSaga }: InjectorsOptions): StoreEnhancer<Injectors> =>
  (createStore) =>
  <S, A extends UnknownAction, P>(_reducer: Reducer<S, A, P>, preloadedState?: P) => {
    const slices: SliceReducers = {};
    const workflows = new Map<string, Task>();
    /** Of all slices so far. The next action makes it anew: the start registers many, one after the other. */
    let reduce: Reducer<State> | undefined;
    let added: State = {};
    let stored: unknown;
    let read: State = {};

    const complete = (state: unknown): State => {
      if (state !== stored) {
        stored = state;
        read = { ...(state as State), ...added };
      }
      return read;
    };

    const root = (state: unknown, action: UnknownAction): State => {
      reduce ??= createReducer(slices);
      const next = reduce(complete(state), action);
      added = {};
      stored = next;
      read = next;
      return next;
    };
    const store = createStore(root as Reducer<S, A, P>, preloadedState);

    return {
      ...store,
      getState: () => complete(store.getState()) as S,
      injectReducer(key, reducer) {
        if (key in slices) return;
        slices[key] = reducer;
        reduce = undefined;
        added = { ...added, [key]: reducer(undefined, PROBE) };
        stored = undefined;
      },
      injectSaga(key, saga) {
        if (!workflows.has(key)) workflows.set(key, runSaga(saga));
      },
    };
  };
