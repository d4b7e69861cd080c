import type { UnknownAction } from '@reduxjs/toolkit';
import { put } from '@/core/store/effects';

type CallSource = Record<'onSuccess' | 'onError', (payload: never) => UnknownAction>;

/**
 * @kept Not used by this app, but by other clients whose requests carry a key instead of their own `sideEffects`.
 * Dispatches the action that belongs to the key after a response.
 */
export const getCallSourceAction = (sources: Partial<Record<string, CallSource>>) =>
  function* (key: string, kind: 'success' | 'error', payload: unknown) {
    const source = sources[key];
    if (source) yield put(source[kind === 'success' ? 'onSuccess' : 'onError'](payload as never));
  };
