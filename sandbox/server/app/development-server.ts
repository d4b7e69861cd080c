import { type IncomingMessage, request, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import type { Router, ServerEnv } from '../context';
import { type BuildValues, completePage } from './phone-page';

/**
 * Forwards requests and websockets to the app's development server. The headers stay unchanged, because that server
 * refuses requests whose `host` and `origin` differ.
 */
export class DevelopmentServer {
  private readonly sockets = new Set<Duplex>();

  readonly routes: Router = new Hono<ServerEnv>().all('*', ({ env }) => {
    this.forward(env.incoming, env.outgoing);
    return RESPONSE_ALREADY_SENT;
  });

  constructor(
    private readonly address: string,
    private readonly values: BuildValues,
  ) {}

  private forward(incoming: IncomingMessage, outgoing: ServerResponse): void {
    const headers = { ...incoming.headers };
    const wantsPage = headers.accept?.includes('text/html') ?? false;
    // Request an uncompressed page, because `completePage` adds to its text.
    if (wantsPage) delete headers['accept-encoding'];

    const forwarded = request(
      new URL(incoming.url ?? '/', this.address),
      { method: incoming.method, headers },
      (response) => {
        if (wantsPage && response.headers['content-type']?.includes('text/html')) {
          void sendPage(response, outgoing, this.values);
        } else {
          outgoing.writeHead(response.statusCode ?? 502, response.headers);
          response.pipe(outgoing);
        }
        response.on('error', () => outgoing.destroy());
      },
    );
    forwarded.on('error', () => {
      if (outgoing.headersSent) outgoing.destroy();
      else outgoing.writeHead(502).end(`The development server at ${this.address} does not answer.`);
    });
    outgoing.on('close', () => forwarded.destroy());
    incoming.pipe(forwarded);
  }

  /** Forwards the websockets by which the development server tells the app to reload changed code. */
  readonly upgrade = (incoming: IncomingMessage, socket: Duplex, head: Buffer): void => {
    const forwarded = request(new URL(incoming.url ?? '/', this.address), { headers: incoming.headers });
    const end = () => {
      forwarded.destroy();
      socket.destroy();
    };
    this.sockets.add(socket);
    socket.on('close', () => {
      this.sockets.delete(socket);
      end();
    });
    socket.on('error', end);
    forwarded.on('error', end);
    forwarded.on('response', end);
    forwarded.on('upgrade', (response, responseSocket, responseHead) => {
      const lines = [`HTTP/1.1 101 ${response.statusMessage}`];
      for (let index = 0; index < response.rawHeaders.length; index += 2) {
        lines.push(`${response.rawHeaders[index]}: ${response.rawHeaders[index + 1]}`);
      }
      socket.write(`${lines.join('\r\n')}\r\n\r\n`);
      socket.write(responseHead);
      responseSocket.write(head);
      responseSocket.on('error', end).on('close', end);
      socket.on('close', () => responseSocket.destroy());
      socket.pipe(responseSocket).pipe(socket);
    });
    forwarded.end();
  };

  stop(): void {
    for (const socket of this.sockets) socket.destroy();
  }
}

async function sendPage(response: IncomingMessage, outgoing: ServerResponse, values: BuildValues) {
  const parts: Buffer[] = [];
  for await (const part of response) parts.push(part);
  const page = Buffer.from(completePage(Buffer.concat(parts).toString(), values));
  const { 'transfer-encoding': _, ...headers } = response.headers;
  outgoing.writeHead(response.statusCode ?? 200, { ...headers, 'content-length': page.length });
  outgoing.end(page);
}
