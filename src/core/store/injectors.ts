import type { Reducer, StoreEnhancer, UnknownAction } from '@reduxjs/toolkit';
import type { Saga, Task } from 'redux-saga';

export type State = Record<string, unknown>;
export type SliceReducers = Record<string, Reducer>;

export interface Injectors {
  /** Adds a slice with its initial state. Does nothing if the key exists. */
  injectReducer(key: string, reducer: Reducer): void;
  /** Starts a workflow. Does nothing if a workflow with this key is running. */
  injectSaga(key: string, saga: Saga): void;
}

interface InjectorsOptions {
  createReducer(slices: SliceReducers): Reducer<State>;
  runSaga(saga: Saga): Task;
}

const PROBE: UnknownAction = { type: '@@slice/probe' };

/**
 * Lets components register slices while they render. No action is dispatched, because React doesn't allow notifying
 * other components during a render. Instead, `getState` adds the initial state of new slices, and the next action
 * stores it.
 */
export const injectorsEnhancer =
  ({ createReducer, runSaga }: InjectorsOptions): StoreEnhancer<Injectors> =>
  (createStore) =>
  <S, A extends UnknownAction, P>(_reducer: Reducer<S, A, P>, preloadedState?: P) => {
    const slices: SliceReducers = {};
    const workflows = new Map<string, Task>();
    /**
     * The combined reducer of all slices. Undefined after a slice was added, because it is created again only at the
     * next action. This saves time when the app starts and registers many slices.
     */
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
