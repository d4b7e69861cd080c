import { useSyncExternalStore } from 'react';
import { withRetry } from '@/core/retry';
import { idle } from '@/platform/idle';

/** Code that the first screen does without. */
export interface Later<Content> {
  load(): Promise<unknown>;
  /** Absent until it has come. */
  getContent(): Content | undefined;
  subscribe(listener: () => void): () => void;
}

/** What `import()` gives. The bundler tells beside it what is here already, as on a phone everything is. */
type Imported<Content> = Promise<Content> & { _result?: Content | Promise<Content> };

/** Without a connection it can't come; whoever waits for it gets it soon after. */
const PATIENCE = { maxAttempts: Number.POSITIVE_INFINITY, maxInterval: 2000 };

const rest: Later<unknown>[] = [];

/** Takes `() => import('./module')`. It comes with the rest of the code, or as soon as somebody asks for it. */
export const createLater = <Content>(read: () => Promise<Content>): Later<Content> => {
  const listeners = new Set<() => void>();
  let content: Content | undefined;
  let loading: Promise<unknown> | undefined;

  const take = (answer: Content) => {
    content = answer;
    for (const listener of listeners) listener();
  };
  const start = () => {
    const imported: Imported<Content> = read();
    const { _result } = imported;
    if (!_result || _result instanceof Promise) {
      return imported.catch(() => withRetry(read, PATIENCE)).then(take);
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
  rest.push(later);
  return later;
};

/** Asks for the content if it isn't there, and draws anew when it has come. */
export const useLater = <Content>(later: Later<Content>) => {
  if (!later.getContent()) void later.load();
  return useSyncExternalStore(later.subscribe, later.getContent);
};

/** Piece by piece, so that a press in between isn't kept waiting. */
export const loadDeferred = async () => {
  for (const later of rest) {
    await idle();
    await later.load();
  }
};
