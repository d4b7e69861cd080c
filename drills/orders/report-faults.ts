import { findFaults } from './find-faults';
import type { Log } from './log';

/**
 * Returns the faults of the app that a test's log shows, such as a wrong message. Prints them and the log at once,
 * because Jest prints only at the end, and a long test may be stopped before.
 */
export const reportFaults = (name: string, log: Log) => {
  const faults = findFaults(log.entries);
  const list = faults.map((fault) => `  FAULT at ${fault}\n`).join('');
  if (process.env.ALL || faults.length > 0) process.stdout.write(`${name}\n${list}${log.print()}\n\n`);
  return faults;
};
