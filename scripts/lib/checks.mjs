import { runTool } from './shell.mjs';

const TYPE_CHECKER = 'typescript-7/bin/tsc';
const types = (project) => [TYPE_CHECKER, ['--noEmit', '--project', project]];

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

/** Most code belongs to several configurations, each of which finds its errors: those that an earlier one told go. */
function createTypeErrorFilter() {
  const told = new Set();
  const isNew = (error) => {
    const [place] = /^.+?: error TS\d+|$/.exec(error);
    if (place && told.has(place)) return false;
    told.add(place);
    return true;
  };
  // What explains an error is indented under it.
  return (output) =>
    output
      .trimEnd()
      .split(/\n(?=\S)/)
      .filter(isNew)
      .join('\n') || 'The same errors.';
}

/** Runs all checks at once and prints a line each. Gives how many passed and failed. */
export async function runChecks() {
  const leaveOutTold = createTypeErrorFilter();
  const results = await Promise.all(
    Object.entries(CHECKS).map(async ([name, [tool, args]]) => {
      const { ok, output } = await runTool(tool, args);
      const report = () => (tool === TYPE_CHECKER ? leaveOutTold(output) : output);
      console.log(ok ? `✓ ${name}` : `✗ ${name}\n${report()}`);
      return ok;
    }),
  );
  const passed = results.filter(Boolean).length;
  return { passed, failed: results.length - passed };
}
