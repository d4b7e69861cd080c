import type { Log } from './log';
import { judge } from './verdict';

/** A long hunt may be stopped, and Jest itself tells only at the end. */
export const findFaults = (name: string, log: Log) => {
  const faults = judge(log.entries);
  const list = faults.map((fault) => `  FAULT at ${fault}\n`).join('');
  if (process.env.ALL || faults.length > 0) process.stdout.write(`${name}\n${list}${log.print()}\n\n`);
  return faults;
};
