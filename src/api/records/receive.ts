import { eventMonitoring } from '@/core/monitoring';
import type { Reading } from '.';
import { unreadPaths } from './unread';

const reportedFields = new Set<string>();

/**
 * Returns the usable part of a server's value. Each invalid field is reported once, by its name only, since its value
 * may be private.
 */
export const receive = <Type>(source: string, read: Reading<Type>, value: unknown) => {
  unreadPaths.length = 0;
  const usable = read(value);
  for (const path of new Set(unreadPaths)) {
    const field = path ? `${source}: ${path}` : source;
    if (reportedFields.has(field)) continue;
    reportedFields.add(field);
    eventMonitoring.reportLogError(`Could not be read: ${field}`);
  }
  return usable;
};
