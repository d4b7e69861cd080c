import { fetch } from 'expo/fetch';

const encoder = new TextEncoder();

export interface StreamConnection {
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  isOpen: boolean;
  send(text: string): void;
  end(): void;
}

/**
 * Simulates a server that sends live updates, such as new odds. If its `status` isn't 200, it refuses connections. The
 * test file must contain `jest.mock('expo/fetch', () => ({ fetch: jest.fn() }))`, because this function replaces
 * `fetch`.
 */
export const startStreamServer = () => {
  const connections: StreamConnection[] = [];
  const server = {
    connections,
    status: 200,
    /** Returns the app's latest connection to this server. */
    last() {
      const connection = connections.at(-1);
      if (!connection) throw new Error('No stream was opened');
      return connection;
    },
  };
  jest.mocked(fetch).mockImplementation(async (address, options) => {
    const { status } = server;
    const { pathname, searchParams } = new URL(String(address), 'http://server');
    let controller: ReadableStreamDefaultController<Uint8Array> | undefined;
    const body = new ReadableStream<Uint8Array>({
      start: (created) => {
        controller = created;
      },
    });
    const disconnect = (close: () => void) => {
      if (connection.isOpen) close();
      connection.isOpen = false;
    };
    const connection: StreamConnection = {
      path: pathname,
      query: Object.fromEntries(searchParams),
      headers: { ...(options?.headers as Record<string, string>) },
      isOpen: status === 200,
      send: (text) => controller?.enqueue(encoder.encode(text)),
      end: () => disconnect(() => controller?.close()),
    };
    options?.signal?.addEventListener('abort', () =>
      disconnect(() => controller?.error(new Error('aborted'))),
    );
    connections.push(connection);
    const headers = new Headers({ 'content-type': 'text/event-stream' });
    return { ok: connection.isOpen, status, headers, body } as Awaited<ReturnType<typeof fetch>>;
  });
  return server;
};
