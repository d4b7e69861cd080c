import { readFileSync } from 'node:fs';

/** Removes files that contain `@kept` from the list of unused files. knip.jsonc explains `@kept`. */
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
