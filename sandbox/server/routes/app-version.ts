import { Hono } from 'hono';

/**
 * Returns the latest version of the app, which the app requests at each start. The address of the download is invented.
 */
export const appVersionRoutes = (version: string) =>
  new Hono().get('/', (context) =>
    context.json({
      AvailableVersion: version,
      DownloadAppURL: 'https://localhost/quelmar.apk',
      DownloadAppDigest: '0'.repeat(64),
    }),
  );
