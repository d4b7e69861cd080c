import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { giveUp, root, runTool } from './shell.mjs';

/**
 * Most of the first script runs at the start. This first line has Chromium compile it beside the main thread while it
 * loads; others take it for a comment.
 */
const COMPILE_EARLY = '//# allFunctionsCalledOnLoad';

/** Compiling takes longer than loading. In parts it's done on several processors at once. */
const PARTS = 4;

/**
 * Cuts the first script between modules. One part may come late, or not at first: the last one starts the app only
 * when all are there.
 */
function cutFirstScript(code) {
  const lines = code.split('\n');
  const end = lines.findLastIndex((line) => line.startsWith('__d(')) + 1;
  const parts = Array.from({ length: PARTS }, () => []);
  let length = 0;
  let place = 0;
  for (const line of lines.slice(0, end)) {
    // A module may have several lines.
    if (line.startsWith('__d(')) place = Math.floor((length / code.length) * PARTS);
    parts[place].push(line);
    length += line.length + 1;
  }
  const start = lines.slice(end).join('');
  return parts.map((part, index) => {
    const tick = `globalThis.partsHere|=${1 << index};`;
    const isLast = index === PARTS - 1;
    return [COMPILE_EARLY, ...part, tick, isLast ? `if(partsHere===${2 ** PARTS - 1}){${start}}` : ''].join(
      '\n',
    );
  });
}

/** The modules that a script defines, each with those that it needs. */
const modulesIn = (code) =>
  Array.from(code.matchAll(/\},(\d+),(\[[\d,]*\]|\{.*\})\);$/gm), ([, id, needs]) => ({
    id: Number(id),
    needs: Object.values(JSON.parse(needs)),
  }));

/**
 * The bundler has the page load what several later scripts share, though the start needs none of it. Here the page
 * gets one script, in parts, which is told the rest: see load-later.js.
 */
function arrangeScripts(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const tags = [...page.matchAll(/<script src="(\/_expo\/[^"]+)" defer><\/script>\n?/g)];
  const paths = tags.map(([, path]) => path);
  const read = (path) => readFileSync(join(folder, path), 'utf8');
  const shared = paths.find((path) => path.includes('/__common-'));
  const first = paths.filter((path) => path !== shared);

  const lines = [];
  if (shared) {
    const ids = new Set(modulesIn(read(shared)).map(({ id }) => id));
    const scripts = dirname(shared);
    const users = readdirSync(join(folder, scripts))
      .map((name) => `${scripts}/${name}`)
      .filter((path) => path.endsWith('.js') && !paths.includes(path))
      .filter((path) => modulesIn(read(path)).some(({ needs }) => needs.some((id) => ids.has(id))));
    lines.push(`globalThis.sharedCode=${JSON.stringify({ script: shared, users })};`);
  }
  const code = [...lines, ...first.map(read)].join('\n');
  const name = `${dirname(first[0])}/first-${createHash('md5').update(code).digest('hex')}`;
  const parts = cutFirstScript(code).map((part, place) => ({ path: `${name}-${place}.js`, part }));
  for (const { path, part } of parts) writeFileSync(join(folder, path), part);
  for (const path of first) rmSync(join(folder, path));
  const [last] = tags.at(-1);
  const arranged = tags.reduce(
    (text, [tag]) =>
      text.replace(
        tag,
        tag === last ? parts.map(({ path }) => `<script src="${path}" defer></script>`).join('') : '',
      ),
    page,
  );
  writeFileSync(join(folder, 'index.html'), arranged);
}

/** What the tabs beside Home are drawn with. */
const TAB_SCRIPTS = /^(__common|rest|SportNavigator|BetsHistoryScreen|Casino|FastGamesScreen|ProfileScreen)-/;

/**
 * Asked for by the app, scripts would wait behind all that the server is asked: with a slow one, tabs would have no
 * icons and nothing to show. The line is free while the first script is compiled.
 */
function fetchMoreEarly(folder) {
  const scripts = '/_expo/static/js/web';
  const page = join(folder, 'index.html');
  const names = readdirSync(join(folder, scripts));
  const linkTo = (name, rel) =>
    `<link rel="${rel}" as="script" fetchpriority="low" href="${scripts}/${name}"/>`;
  const links = [
    ...names.filter((name) => name.startsWith('lottie_light-')).map((name) => linkTo(name, 'preload')),
    ...names.filter((name) => TAB_SCRIPTS.test(name)).map((name) => linkTo(name, 'preload')),
  ];
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${links.join('')}</head>`));
}

const app = {
  name: 'the app',
  project: '.',
  output: 'dist/web',
  inputs: [
    'src',
    'public',
    'app.config.ts',
    'babel.config.js',
    'metro.config.js',
    'scripts/lib/load-later.js',
    'tsconfig.json',
    'tsconfig.base.json',
    'package-lock.json',
    '.env',
    '.env.local',
  ],
  finish(folder) {
    arrangeScripts(folder);
    fetchMoreEarly(folder);
  },
};

const emptyProject = 'scripts/bench/empty-app';
const emptyApp = {
  name: 'an empty app to compare with',
  project: emptyProject,
  output: 'dist/empty-app',
  inputs: [
    ...['app.json', 'index.tsx', 'metro.config.js', 'package.json'].map((file) => `${emptyProject}/${file}`),
    'package-lock.json',
  ],
};

function* filesUnder(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) yield path;
  else for (const name of readdirSync(path).sort()) yield* filesUnder(join(path, name));
}

function fingerprint(inputs) {
  const hash = createHash('sha256');
  for (const path of inputs.flatMap((input) => [...filesUnder(join(root, input))])) {
    if (!/\.test\.tsx?$/.test(path)) hash.update(path.slice(root.length)).update(readFileSync(path));
  }
  const keys = JSON.parse(readFileSync(join(root, 'src/platform/build-config/keys.json'), 'utf8'));
  for (const key of Object.keys(keys)) hash.update(`${key}=${process.env[key] ?? ''}\n`);
  return hash.digest('hex');
}

function printSize(folder) {
  let plain = 0;
  let compressed = 0;
  for (const path of filesUnder(join(folder, '_expo'))) {
    const content = readFileSync(path);
    plain += content.length;
    compressed += gzipSync(content).length;
  }
  const kilobytes = (bytes) => `${Math.round(bytes / 1024)} KB`;
  console.log(`Browser bundle: ${kilobytes(compressed)} compressed, ${kilobytes(plain)} plain.`);
}

/** Builds an app for the browser unless its last build had the same inputs. Gives the folder. */
async function build({ name, project, output, inputs, finish }) {
  const folder = join(root, output);
  const stamp = join(folder, '.inputs');
  const print = fingerprint(inputs);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === print) return folder;

  console.log(`Building ${name} for the browser…`);
  // Beside the old build until it's whole, so that a failure or Ctrl+C leaves a working one.
  const fresh = `${folder}-next`;
  rmSync(fresh, { recursive: true, force: true });
  const { ok, output: report } = await runTool('expo/bin/cli', [
    'export',
    '--platform',
    'web',
    '--output-dir',
    fresh,
    // Taken for the project only if it comes last.
    project,
  ]);
  if (!ok) giveUp(`${report}\nIt could not be built: see the error above.`);
  finish?.(fresh);
  writeFileSync(join(fresh, '.inputs'), print);
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  printSize(folder);
  return folder;
}

export const buildWeb = () => build(app);

/** One text, drawn with the libraries that the app starts with. */
export const buildEmptyApp = () => build(emptyApp);
