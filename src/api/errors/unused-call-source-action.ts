import type { UnknownAction } from '@reduxjs/toolkit';
import { put } from '@/core/store/effects';

type CallSource = Record<'onSuccess' | 'onError', (payload: never) => UnknownAction>;

/**
 * @kept Not used by this app, but by other apps that share this code. Returns a generator that dispatches an action
 * after a request. `sources` contains two actions for each place in the app that sends the request: one for success and
 * one for an error.
 */
export const getCallSourceAction = (sources: Partial<Record<string, CallSource>>) =>
  function* (key: string, kind: 'success' | 'error', payload: unknown) {
    const source = sources[key];
    if (source) yield put(source[kind === 'success' ? 'onSuccess' : 'onError'](payload as never));
  };
