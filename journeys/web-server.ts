import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import keys from '../src/platform/build-config/keys.json';
import { readBuildValues } from '../src/platform/build-config/read-values';
import type { BuildValues } from '../src/platform/build-config/types';

const APP = join(__dirname, '../dist/web-for-sandbox');

const readExample = (name: string) => readFileSync(join(__dirname, '../docs/hosting', name), 'utf8');
const example = readExample('nginx.conf');

const readHeaders = (text: string): Record<string, string> =>
  Object.fromEntries(
    Array.from(text.matchAll(/add_header (\S+) "(.+)"/g), ([, name, value]) => [name, value]),
  );

/** Returns the CORS headers that a server at another address must send, so that the app can use this server. */
export const readPermissions = (appAddress: string): Record<string, string> =>
  readHeaders(readExample('permissions.conf').replaceAll('https://app.example.com', appAddress));

/** Adds the app's settings, such as the addresses of servers, to its HTML page as `<meta>` tags. */
const setValues = (page: string, values: BuildValues) => {
  const released = readBuildValues({ ...values, RELEASE_FOR: 'browsers' });
  const tags = Object.keys(keys).map(
    (key) => `<meta name="build:${key}" content="${released[key as keyof typeof keys] ?? ''}" />`,
  );
  return page.replace('</head>', `${tags.join('')}</head>`);
};

interface WebServerOptions {
  getValues: () => BuildValues;
  /** Responds to the requests that the web server forwards to the betting server. */
  bettingServer?: (request: Request) => Promise<Response>;
}

/** Starts a web server for the app, configured exactly as docs/hosting.md describes. */
export const startWebServer = async ({ getValues, bettingServer }: WebServerOptions) => {
  const routes = new Hono();
  const [, forwarded = ''] = example.match(/location ~ (\S+) \{\s+proxy_pass/) ?? [];
  routes.use(async ({ req }, next) => {
    if (bettingServer && new RegExp(forwarded).test(req.path)) return bettingServer(req.raw);
    return next();
  });
  routes.use(async (context, next) => {
    await next();
    for (const [name, value] of Object.entries(readHeaders(example))) context.header(name, value);
  });
  routes.get('/', (context) =>
    context.html(setValues(readFileSync(join(APP, 'index.html'), 'utf8'), getValues())),
  );
  routes.use(serveStatic({ root: APP }));

  const server = createServer(getRequestListener(routes.fetch, { overrideGlobalObjects: false }));
  await new Promise<void>((resolve) => {
    server.listen(0, '127.0.0.1', resolve);
  });
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    stop: () => {
      server.close();
      server.closeAllConnections();
    },
  };
};
