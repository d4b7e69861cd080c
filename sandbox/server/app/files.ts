import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { extname, join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { Hono } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import { CannotStart } from '../cannot-start';
import type { Router, ServerEnv } from '../context';
import { type BuildValues, completePage } from './phone-page';

const START_PAGE = '/index.html';
const HASHED_NAME = /[-.][\da-f]{32}\.\w+$/;

/**
 * Headers that every web server should send with the app's files. They prevent other sites from showing the app in a
 * frame, browsers from guessing file types, and links from revealing the visited page.
 */
const PROTECTION = {
  'content-security-policy': "frame-ancestors 'self'",
  'x-content-type-options': 'nosniff',
  'referrer-policy': 'strict-origin-when-cross-origin',
};

interface PreparedFile {
  plain: Uint8Array<ArrayBuffer>;
  /** The compressed file. Undefined if compression saves almost nothing, as for pictures. */
  compressed?: Uint8Array<ArrayBuffer>;
}

async function prepare(content: Buffer, name: string, values: BuildValues): Promise<PreparedFile> {
  const plain = new Uint8Array(
    name === START_PAGE ? Buffer.from(completePage(content.toString(), values)) : content,
  );
  const compressed = new Uint8Array(await promisify(gzip)(plain));
  return compressed.length < plain.length * 0.9 ? { plain, compressed } : { plain };
}

/** Serves the app as built for browsers. The app's screens have no files, so their addresses return the start page. */
export function appFilesRoutes(folder: string, values: BuildValues): Router {
  if (!existsSync(join(folder, START_PAGE))) {
    throw new CannotStart(`There is no built app in ${folder}: "npm start" builds it.`);
  }
  // Read all files now, because a later build, for example by `npm test`, replaces the folder. Open pages would then
  // miss their scripts.
  const files = new Map(
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name))
      .map((path) => [`/${relative(folder, path).split(sep).join('/')}`, readFileSync(path)]),
  );
  const prepared = new Map<string, Promise<PreparedFile>>();

  return new Hono<ServerEnv>().get('*', async (context, next) => {
    const { path } = context.req;
    const name = files.has(path) || extname(path) ? path : START_PAGE;
    const content = files.get(name);
    if (!content) return next();

    const preparing = prepared.get(name) ?? prepare(content, name, values);
    // Prepare the start page for each request, because tests can change the settings in it, such as feature flags.
    if (name !== START_PAGE) prepared.set(name, preparing);
    const { plain, compressed } = await preparing;

    for (const [header, value] of Object.entries(PROTECTION)) context.header(header, value);
    context.header('content-type', getMimeType(name) ?? 'application/octet-stream');
    context.header(
      'cache-control',
      HASHED_NAME.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (!compressed) return context.body(plain);
    context.header('vary', 'accept-encoding');
    if (!/\bgzip\b/.test(context.req.header('accept-encoding') ?? '')) return context.body(plain);
    context.header('content-encoding', 'gzip');
    return context.body(compressed);
  });
}
