import { runTool } from './shell.mjs';

const types = (project) => ['typescript-7/bin/tsc', ['--noEmit', '--project', project]];

const CHECKS = {
  'types, phone': types('tsconfig.json'),
  'types, browser': types('tsconfig.web.json'),
  'types, sandbox, journeys and drills': types('tsconfig.node.json'),
  'format and lint': ['@biomejs/biome/bin/biome', ['check', '--error-on-warnings']],
  'import directions': [
    'dependency-cruiser/bin/dependency-cruise.mjs',
    ['src', 'sandbox', 'journeys', 'drills', '--output-type', 'err-long'],
  ],
  'code that nobody uses': ['knip/bin/knip.js', ['--production', '--include', 'files,exports']],
};

/** Runs all checks at once and prints a line each. Gives how many passed and failed. */
export async function runChecks() {
  const results = await Promise.all(
    Object.entries(CHECKS).map(async ([name, [tool, args]]) => {
      const { ok, output } = await runTool(tool, args);
      console.log(ok ? `✓ ${name}` : `✗ ${name}\n${output}`);
      return ok;
    }),
  );
  const passed = results.filter(Boolean).length;
  return { passed, failed: results.length - passed };
}
