import { Hono } from 'hono';

/** Returns the latest version of the app and the address of its download. No file exists at this address. */
export const appVersionRoutes = (version: string) =>
  new Hono().get('/', (context) =>
    context.json({
      AvailableVersion: version,
      DownloadAppURL: 'https://localhost/quelmar.apk',
      DownloadAppDigest: '0'.repeat(64),
    }),
  );
