import { readFileSync } from 'node:fs';

/**
 * Removes files that contain `@kept` from the list of unused files. knip.jsonc explains `@kept`. Comments that mark a
 * single Redux action don't count.
 */
export default (results) => {
  const { issues, counters } = results;
  for (const [path, entries] of Object.entries(issues.files)) {
    const [{ filePath }] = Object.values(entries);
    if (!/@kept(?! This app never dispatches)/.test(readFileSync(filePath, 'utf8'))) continue;
    delete issues.files[path];
    counters.files -= 1;
  }
  return results;
};
