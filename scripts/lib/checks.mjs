import { runTool } from './shell.mjs';

const TYPE_CHECKER = 'typescript-7/bin/tsc';
const types = (project) => [TYPE_CHECKER, ['--noEmit', '--project', project]];

const CHECKS = {
  'types, phone': types('tsconfig.json'),
  'types, browser': types('tsconfig.web.json'),
  'types, sandbox, tests and benchmarks': types('tsconfig.node.json'),
  'format and lint': ['@biomejs/biome/bin/biome', ['check', '--error-on-warnings']],
  'import directions': [
    'dependency-cruiser/bin/dependency-cruise.mjs',
    ['src', 'sandbox', 'journeys', 'drills', '--output-type', 'err-long'],
  ],
  'unused code (knip.jsonc explains `@kept`)': [
    'knip/bin/knip.js',
    ['--production', '--include', 'files,exports'],
  ],
};

/** Removes repeated type errors, because most files belong to several TypeScript projects. */
function createRepeatedErrorFilter() {
  const reported = new Set();
  const isNew = (error) => {
    const [location] = /^.+?: error TS\d+|$/.exec(error);
    if (location && reported.has(location)) return false;
    reported.add(location);
    return true;
  };
  // Split the type checker's output into errors. The explanation of an error is indented below it.
  return (output) =>
    output
      .trimEnd()
      .split(/\n(?=\S)/)
      .filter(isNew)
      .join('\n') || 'The same errors.';
}

/**
 * Checks types, style, imports and unused code in parallel, and prints one line for each check. Returns how many passed
 * and how many failed.
 */
export async function runChecks() {
  const removeRepeated = createRepeatedErrorFilter();
  const results = await Promise.all(
    Object.entries(CHECKS).map(async ([name, [tool, args]]) => {
      const { ok, output } = await runTool(tool, args);
      const report = () => (tool === TYPE_CHECKER ? removeRepeated(output) : output);
      console.log(ok ? `✓ ${name}` : `✗ ${name}\n${report()}`);
      return ok;
    }),
  );
  const passed = results.filter(Boolean).length;
  return { passed, failed: results.length - passed };
}
