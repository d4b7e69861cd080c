import type { UnknownAction } from '@reduxjs/toolkit';
import { put } from '@/core/store/effects';

type CallSource = Record<'onSuccess' | 'onError', (payload: never) => UnknownAction>;

/**
 * @kept Not used by this app, but by other apps that share this code, whose requests contain the name of their caller.
 * Returns a function that dispatches the action that this caller wants after a success or an error.
 */
export const getCallSourceAction = (sources: Partial<Record<string, CallSource>>) =>
  function* (key: string, kind: 'success' | 'error', payload: unknown) {
    const source = sources[key];
    if (source) yield put(source[kind === 'success' ? 'onSuccess' : 'onError'](payload as never));
  };
