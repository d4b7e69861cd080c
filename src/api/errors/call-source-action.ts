import type { UnknownAction } from '@reduxjs/toolkit';
import { put } from '@/core/store/effects';

type CallSource = Record<'onSuccess' | 'onError', (payload: never) => UnknownAction>;

/**
 * @kept Tells of an answer whoever asked, where a workflow knows him only by a key. A request that carries its own
 * `sideEffects` doesn't need it.
 */
export const getCallSourceAction = (sources: Partial<Record<string, CallSource>>) =>
  function* (key: string, kind: 'success' | 'error', payload: unknown) {
    const source = sources[key];
    if (source) yield put(source[kind === 'success' ? 'onSuccess' : 'onError'](payload as never));
  };
