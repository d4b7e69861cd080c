import { findFaults } from './find-faults';
import type { Log } from './log';

/**
 * Returns the faults in a log, and prints them at once with the log, because Jest prints only at the end, and a long
 * run may be stopped before.
 */
export const reportFaults = (name: string, log: Log) => {
  const faults = findFaults(log.entries);
  const list = faults.map((fault) => `  FAULT at ${fault}\n`).join('');
  if (process.env.ALL || faults.length > 0) process.stdout.write(`${name}\n${list}${log.print()}\n\n`);
  return faults;
};
