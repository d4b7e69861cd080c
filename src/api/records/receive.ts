import { eventMonitoring } from '@/core/monitoring';
import type { Reading } from '.';
import { unread } from './unread';

const told = new Set<string>();

/** As much of what has come as can be used. What can't is told once, by its name: the value may be anybody's secret. */
export const receive = <Type>(source: string, read: Reading<Type>, value: unknown) => {
  unread.length = 0;
  const usable = read(value);
  for (const path of new Set(unread)) {
    const field = path ? `${source}: ${path}` : source;
    if (told.has(field)) continue;
    told.add(field);
    eventMonitoring.reportLogError(`Could not be read: ${field}`);
  }
  return usable;
};
