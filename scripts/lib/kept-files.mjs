import { readFileSync } from 'node:fs';

/** A file that nobody imports is there on purpose when something in it says so, as `@kept` does for a single export. */
export default (results) => {
  const { issues, counters } = results;
  for (const [path, entries] of Object.entries(issues.files)) {
    const [{ filePath }] = Object.values(entries);
    if (!readFileSync(filePath, 'utf8').includes('@kept')) continue;
    delete issues.files[path];
    counters.files -= 1;
  }
  return results;
};
