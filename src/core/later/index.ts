import { useSyncExternalStore } from 'react';
import { withRetry } from '@/core/retry';
import { idle } from '@/platform/idle';

/** A part of the app's program that is loaded after the first screen. */
export interface Later<Content> {
  load(): Promise<unknown>;
  /** Returns the module that `load` loads, or undefined until it has loaded. */
  getContent(): Content | undefined;
  subscribe(listener: () => void): () => void;
}

/**
 * The result of `import()`. The bundler adds `_result` if the module has already loaded, which is always the case on
 * phones.
 */
type Imported<Content> = Promise<Content> & { _result?: Content | Promise<Content> };

/**
 * If a part of the program can't be loaded, the app tries again about every two seconds until it succeeds, because the
 * user needs this part as soon as the connection is back.
 */
const RETRY_OPTIONS = { maxAttempts: Number.POSITIVE_INFINITY, maxInterval: 2000 };

const allDeferred: Later<unknown>[] = [];

/**
 * Declares a part of the program that is loaded later, for example `createLater(() => import('./module'))`. It loads
 * after the first screen, or earlier if a component needs it.
 */
export const createLater = <Content>(read: () => Promise<Content>): Later<Content> => {
  const listeners = new Set<() => void>();
  let content: Content | undefined;
  let loading: Promise<unknown> | undefined;

  const take = (loaded: Content) => {
    content = loaded;
    for (const listener of listeners) listener();
  };
  const start = () => {
    const imported: Imported<Content> = read();
    const { _result } = imported;
    if (!_result || _result instanceof Promise) {
      return imported.catch(() => withRetry(read, RETRY_OPTIONS)).then(take);
    }
    take(_result);
    return imported;
  };
  const later: Later<Content> = {
    load() {
      loading ??= start();
      return loading;
    },
    getContent: () => content,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  allDeferred.push(later);
  return later;
};

/**
 * Loads and returns a module that was declared by `createLater(() => import('./module'))`. Returns undefined until the
 * module has loaded, and then re-renders the component.
 */
export const useLater = <Content>(later: Later<Content>) => {
  if (!later.getContent()) void later.load();
  return useSyncExternalStore(later.subscribe, later.getContent);
};

/** Loads all deferred parts of the program, one after another. The app can respond to presses in between. */
export const loadDeferred = async () => {
  for (const later of allDeferred) {
    await idle();
    await later.load();
  }
};
