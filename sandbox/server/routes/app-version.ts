import { Hono } from 'hono';

/** The record that the app reads at each start. There is no package: downloads are refused for its address. */
export const appVersionRoutes = (version: string) =>
  new Hono().get('/', (context) =>
    context.json({
      AvailableVersion: version,
      DownloadAppURL: 'http://localhost/quelmar.apk',
      DownloadAppDigest: '0'.repeat(64),
    }),
  );
