import { fetch } from 'expo/fetch';
import { AppState } from 'react-native';
import { nextTask } from '../next-task';
import { createMessageParser, type StreamMemory } from './message-parser';

export interface EventSourceOptions {
  withCredentials?: boolean;
  headers?: Record<string, string>;
}

export interface EventSourceEvent {
  /**
   * After an error the stream opens again by itself, unless the server has ended it; once closed it stays so. A pending
   * one opens when the user comes back.
   */
  type: 'open' | 'message' | 'error' | 'pending' | 'close';
  /** The text of a message. */
  data?: string;
  /** When the server was last heard, if a connection is given up that died without a word. */
  heardAt?: number;
}

type Listener = (event: EventSourceEvent) => void;

export interface EventSource {
  addEventListener(type: EventSourceEvent['type'], listener: Listener): void;
  removeAllEventListeners(): void;
  close(): void;
}

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
/** Servers write a comment about every 15 seconds: two are missing. */
const LONGEST_SILENCE = 35_000;
const NO_CONTENT = 204;
/** What arrives together is told in pieces of so many milliseconds: a burst of odds must not stop a scrolling list. */
const LONGEST_TASK = 8;

/** Longer with each drop in a row, and by far not the same for all who lost a server at one moment. */
const getPause = (drops: number, asked = 0) => {
  const own = drops || !asked ? Math.min(FIRST_PAUSE * 2 ** drops, LONGEST_PAUSE) : 0;
  return Math.max(own * (0.5 + Math.random()), asked * (1 + Math.random() / 2));
};

/**
 * Listens to a stream of server-sent events, and opens it again after each drop until it is closed. Unlike the
 * browser's own it sends headers, and it notices a connection that died without a word.
 *
 * It holds no connection while nobody sees the app. A browser has six for all tabs of a server that speaks HTTP/1.1, so
 * a few forgotten ones would leave none for the requests of the tab in front.
 */
export const openEventSource = (
  address: string,
  { withCredentials, headers }: EventSourceOptions = {},
): EventSource => {
  const listeners = new Map<EventSourceEvent['type'], Set<Listener>>();
  const memory: StreamMemory = { lastEventId: '' };
  let connection = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let drops = 0;
  let isClosed = false;

  const emit = (event: EventSourceEvent) => {
    for (const listener of listeners.get(event.type) ?? []) {
      try {
        listener(event);
      } catch (error) {
        // A message that can't be applied must not cost those after it.
        if (__DEV__) console.error(error);
      }
    }
  };

  const disconnect = () => {
    clearTimeout(timer);
    connection.abort();
  };

  const sight = AppState.addEventListener('change', (state) => {
    if (isClosed) return;
    if (state === 'background') {
      disconnect();
      emit({ type: 'pending' });
    } else if (connection.signal.aborted) void connect();
  });

  const reconnect = (heardAt?: number) => {
    disconnect();
    timer = setTimeout(connect, getPause(drops, memory.retry));
    drops += 1;
    emit({ type: 'error', heardAt });
  };

  const close = () => {
    isClosed = true;
    sight.remove();
    disconnect();
    emit({ type: 'close' });
    listeners.clear();
  };

  const expectNews = () => {
    clearTimeout(timer);
    timer = setTimeout(reconnect, LONGEST_SILENCE, Date.now());
  };

  /** Until the connection ends, or is given up. */
  const readMessages = async (body: ReadableStream<Uint8Array>, signal: AbortSignal) => {
    const reader = body.getReader();
    const decoder = new TextDecoder();
    let comments = 0;
    const parse = createMessageParser(memory, () => {
      comments += 1;
      // The first may be a mere greeting.
      if (comments > 1) drops = 0;
    });

    while (!signal.aborted) {
      expectNews();
      const { done, value } = await reader.read();
      if (done) return;
      let startedAt = Date.now();
      for (const { event, data } of parse(decoder.decode(value, { stream: true }))) {
        if (Date.now() - startedAt > LONGEST_TASK) {
          await nextTask();
          startedAt = Date.now();
        }
        if (signal.aborted) return;
        if (event !== 'message') continue;
        drops = 0;
        emit({ type: 'message', data });
      }
    }
  };

  const connect = async () => {
    connection = new AbortController();
    const { signal } = connection;
    expectNews();
    const request: RequestInit = {
      headers: {
        Accept: 'text/event-stream',
        ...(memory.lastEventId && { 'Last-Event-ID': memory.lastEventId }),
        ...headers,
      },
      credentials: withCredentials ? 'include' : 'same-origin',
      // A browser would let a second stream at the same address wait for the first one's end.
      cache: 'no-store',
      signal,
    };
    try {
      const answer = await fetch(address, request);
      if (signal.aborted) return;
      if (answer.status === NO_CONTENT) {
        // Whoever still needs the news must know that none will come.
        emit({ type: 'error' });
        return close();
      }
      // Another type comes from somebody in between, such as the log-in page of a public network.
      const isStream = answer.headers.get('content-type')?.startsWith('text/event-stream');
      if (answer.ok && isStream && answer.body) {
        emit({ type: 'open' });
        await readMessages(answer.body, signal);
      }
    } catch {
      // A lost connection is no other case than one that the server has ended.
    }
    if (!signal.aborted) reconnect();
  };

  if (AppState.currentState === 'background') disconnect();
  else void connect();

  return {
    addEventListener(type, listener) {
      listeners.set(type, (listeners.get(type) ?? new Set()).add(listener));
    },
    removeAllEventListeners: () => listeners.clear(),
    close,
  };
};
