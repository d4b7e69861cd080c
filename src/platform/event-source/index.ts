import { fetch } from 'expo/fetch';
import { AppState } from 'react-native';
import { onReturn } from '../app-return';
import { nextTask } from '../event-loop';
import { createMessageParser, type StreamMemory } from './message-parser';

export interface Connection {
  address: string;
  headers?: Record<string, string>;
}

/**
 * Returns the address and the headers for a connection on which the server sends live updates. Called before each
 * connection, because the access token in the headers may have changed. Returning undefined counts as a failed
 * connection.
 */
export type PrepareConnection = () => Promise<Connection | undefined>;

export interface EventSourceOptions {
  withCredentials?: boolean;
  headers?: Record<string, string>;
  /**
   * Returns how many milliseconds to wait before reconnecting to the server. `failures` counts the failed connections
   * in a row. `requestedByServer` is the pause that the server has asked for.
   */
  getPause?: (failures: number, requestedByServer?: number) => number;
}

export interface EventSourceEvent {
  /**
   * `error`: the connection to the server has failed. The app reconnects after a pause, unless the server has asked it
   * to stop. `pending`: the app was hidden or offline, and reconnects as soon as it is visible and online again.
   */
  type: 'open' | 'message' | 'error' | 'pending';
  /** The text that the server has sent. Only set if `type` is "message". */
  data?: string;
  /**
   * The time at which the last data arrived. Only set if the connection had been dead for a while before the app
   * noticed.
   */
  lastDataAt?: number;
}

type Listener = (event: EventSourceEvent) => void;

export interface EventSource {
  addEventListener(type: EventSourceEvent['type'], listener: Listener): void;
  removeAllEventListeners(): void;
  close(): void;
}

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;
/**
 * A connection on which nothing arrives for this long counts as lost, because servers send something about every 15
 * seconds.
 */
const SILENCE_TIMEOUT_MS = 35_000;
const NO_CONTENT = 204;
/**
 * If many messages arrive together, the app handles them for this long at a time, so that the user can scroll in
 * between.
 */
const LONGEST_TASK_MS = 8;

/**
 * Returns the default pause before the next connection. The pause doubles with each failure. Its random part prevents
 * all phones from reconnecting to a restarted server at the same moment.
 */
const getDefaultPause = (failures: number, requestedByServer = 0) => {
  const own = failures || !requestedByServer ? Math.min(FIRST_PAUSE_MS * 2 ** failures, LONGEST_PAUSE_MS) : 0;
  return Math.max(own * (0.5 + Math.random()), requestedByServer * (1 + Math.random() / 2));
};

/**
 * Opens a stream of server-sent events, and reconnects until `close` is called. Unlike the browser's `EventSource`, it
 * can send headers, and reconnects if no data arrives for `SILENCE_TIMEOUT_MS`.
 */
export const openEventSource = (
  target: string | PrepareConnection,
  { withCredentials, headers, getPause = getDefaultPause }: EventSourceOptions = {},
): EventSource => {
  const listeners = new Map<EventSourceEvent['type'], Set<Listener>>();
  const memory: StreamMemory = { lastEventId: '' };
  let connection = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;
  let isClosed = false;

  const emit = (event: EventSourceEvent) => {
    for (const listener of listeners.get(event.type) ?? []) {
      try {
        listener(event);
      } catch (error) {
        // Only log the error of this listener, so that the others still receive the message.
        if (__DEV__) console.error(error);
      }
    }
  };

  const disconnect = () => {
    clearTimeout(timer);
    connection.abort();
  };

  // Disconnect while the app is hidden. Browsers allow only six connections per server for all tabs together
  // (HTTP/1.1), and the visible tab needs them.
  const visibility = AppState.addEventListener('change', (state) => {
    // When the app is hidden or shown, another listener may call `close` first. React Native then still calls this one.
    if (isClosed) return;
    if (state === 'background') {
      disconnect();
      emit({ type: 'pending' });
    } else if (state === 'active' && connection.signal.aborted) void connect();
  });

  // After the device has slept or lost its network, the connection may seem to be open although the server has closed
  // it. So connect again.
  const stopWatchingReturns = onReturn(({ cause, since }) => {
    if (isClosed || (cause !== 'sleep' && cause !== 'offline')) return;
    disconnect();
    emit({ type: 'pending', lastDataAt: since });
    // Don't connect again if a listener has called `close` during `emit`.
    if (!isClosed) void connect();
  });

  const reconnectLater = (lastDataAt?: number) => {
    disconnect();
    timer = setTimeout(connect, getPause(failures, memory.retry));
    failures += 1;
    emit({ type: 'error', lastDataAt });
  };

  const close = () => {
    isClosed = true;
    visibility.remove();
    stopWatchingReturns();
    disconnect();
    listeners.clear();
  };

  const restartSilenceTimeout = () => {
    clearTimeout(timer);
    timer = setTimeout(reconnectLater, SILENCE_TIMEOUT_MS, Date.now());
  };

  /**
   * Returns the address and the headers for the next connection. If `target` is an address, adds the id of the last
   * message, so that the server continues after it.
   */
  const prepare = async (): Promise<Connection | undefined> => {
    if (typeof target !== 'string') return target();
    const position = memory.lastEventId && { 'Last-Event-ID': memory.lastEventId };
    return { address: target, headers: { ...position, ...headers } };
  };

  /** Reads messages until the server closes the connection or `disconnect` is called. */
  const readMessages = async (body: ReadableStream<Uint8Array>, signal: AbortSignal) => {
    const reader = body.getReader();
    const decoder = new TextDecoder();
    let comments = 0;
    const parse = createMessageParser(memory, () => {
      comments += 1;
      // To keep the connection open, servers send lines without data ("comments"). Only the second such line shows that
      // the connection works, because a server may send the first one right before it fails.
      if (comments > 1) failures = 0;
    });

    while (!signal.aborted) {
      restartSilenceTimeout();
      const { done, value } = await reader.read();
      if (done) return;
      let startedAt = Date.now();
      for (const { event, data } of parse(decoder.decode(value, { stream: true }))) {
        if (Date.now() - startedAt > LONGEST_TASK_MS) {
          await nextTask();
          startedAt = Date.now();
        }
        if (signal.aborted) return;
        if (event !== 'message') continue;
        failures = 0;
        emit({ type: 'message', data });
      }
    }
  };

  const connect = async () => {
    connection = new AbortController();
    const { signal } = connection;
    clearTimeout(timer);
    try {
      const prepared = await prepare();
      if (signal.aborted) return;
      if (!prepared) return reconnectLater();
      restartSilenceTimeout();
      const request: RequestInit = {
        headers: { Accept: 'text/event-stream', ...prepared.headers },
        credentials: withCredentials ? 'include' : 'same-origin',
        // With a cache, browsers delay a second stream at the same address until the first one ends.
        cache: 'no-store',
        signal,
      };
      const response = await fetch(prepared.address, request);
      if (signal.aborted) return;
      if (response.status === NO_CONTENT && typeof target === 'string') {
        // With status 204, the server asks the app not to reconnect. Notify the listeners, then close this stream.
        emit({ type: 'error' });
        return close();
      }
      // A response of another type isn't from the betting server, but for example the log-in page of a public network.
      const isStream = response.headers.get('content-type')?.startsWith('text/event-stream');
      if (response.ok && isStream && response.body) {
        emit({ type: 'open' });
        await readMessages(response.body, signal);
      }
    } catch {
      // Ignore network errors here, because the code after this block reconnects.
    }
    if (!signal.aborted) reconnectLater();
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
