import { eventMonitoring } from '@/core/monitoring';
import type { Reading } from '.';
import { unreadPaths } from './unread';

const reportedFields = new Set<string>();

/**
 * Checks data from the server, and returns its valid part. In some starts of the app, reports the name of each
 * invalid field to the developers once, but not its value, which may be private.
 */
export const receive = <Type>(source: string, read: Reading<Type>, value: unknown) => {
  unreadPaths.length = 0;
  const usable = read(value);
  for (const path of new Set(unreadPaths)) {
    const field = path ? `${source}: ${path}` : source;
    if (reportedFields.has(field)) continue;
    reportedFields.add(field);
    eventMonitoring.reportServerFault(`Could not be read: ${field}`);
  }
  return usable;
};
