/** Reports may be wrong at any time. For example, some browsers on Windows with a VPN always seem to be offline. */
export const WRONG_REPORTS_MS = Number.POSITIVE_INFINITY;

/**
 * In browsers, each check of the connection sends a request. Wait longer before each further check, up to this time, so
 * that the requests of many users don't overload a server that is down.
 */
export const LONGEST_INTERVAL_MS = 10_000;

const TIMEOUT_MS = 5000;

let isReportWrong = false;

/** Returns what the browser reports, unless the last check has shown that this is wrong. */
export const seemsConnected = () => navigator.onLine || isReportWrong;

const requestPage = async () => {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIMEOUT_MS);
  try {
    await fetch('/', { method: 'HEAD', cache: 'no-store', redirect: 'manual', signal: limit.signal });
    isReportWrong = !navigator.onLine;
    return true;
  } catch {
    isReportWrong = false;
    // The browser may have connected during the request.
    return seemsConnected();
  } finally {
    clearTimeout(timer);
  }
};

let running: Promise<boolean> | undefined;

/**
 * Returns whether the web server of the app responds, even with an error. Call this only if the browser reports that it
 * is offline. Several calls at the same time share one request.
 */
export const isHostReachable = () => {
  running ??= requestPage().finally(() => {
    running = undefined;
  });
  return running;
};
