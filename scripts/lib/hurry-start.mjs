import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { giveUp } from './shell.mjs';

/**
 * The script that starts the app is split into this number of parts, because phones compile several scripts in
 * parallel. More parts wouldn't make the start faster.
 */
const PARTS = 4;

/**
 * A comment for the beginning of a script. It makes Chromium compile the whole script while loading it, because the
 * app's start calls most of the functions. Other browsers ignore the comment.
 */
const COMPILE_EARLY = '//# allFunctionsCalledOnLoad';

/**
 * Scripts that the app loads after it has shown the first odds. The page doesn't preload them, because on a slow
 * network, they would delay the script that starts the app by seconds.
 */
const LATER_SCRIPTS = ['deferred', 'lottie_light', 'fault-sender'];

/**
 * Fails the build if the bundler's output has an unexpected form. Without this check, the build might no longer split
 * the script that starts the app. The app would then start more slowly, and nobody would notice.
 */
const stopUnless = (isAsExpected, what) => {
  if (!isAsExpected) giveUp(`scripts/lib/hurry-start.mjs: ${what}`);
};

/** Distributes the code of the app's modules over several scripts of similar length. Keeps the order of the modules. */
function cut(texts) {
  const length = texts.join('').length;
  const parts = Array.from({ length: PARTS }, () => []);
  let done = 0;
  for (const text of texts) {
    parts[Math.floor((done / length) * PARTS)].push(text);
    done += text.length;
  }
  return parts;
}

/**
 * Fails the build if the script that starts the app contains modules of another script, `name`, which should load
 * later. The most likely reason is that a module that is needed for the start imports one of them by mistake.
 */
function checkIsLate(name, text) {
  const modules = [...text.matchAll(/,(\d+),(\[[\d,]*\]|\{.*\})\);?$/gm)];
  const [first] = modules;
  stopUnless(first?.[2].startsWith('['), `${name} doesn't begin with a module.`);
  const here = new Set(modules.map(([, id]) => Number(id)));
  const early = JSON.parse(first[2]).flatMap((id, index) => (here.has(id) ? [] : index));
  // The modules in `early` should load later, but are in the script that starts the app. Find their names for the error
  // message. If the name of a module is unknown, use a number, such as "import 3".
  const names = early.map(
    (index) => text.match(`"(\\w+)",{[^}]*r\\(d\\[${index}\\]\\)`)?.[1] ?? `import ${index + 1}`,
  );
  stopUnless(
    early.length === 0,
    `the first script contains modules that belong to ${name}: ${names.join(', ')}.`,
  );
}

/**
 * Splits the script that starts the app, and returns the `<script>` tags for its parts. The browser may load the parts
 * in any order, and load a part again after a failure. The last part to arrive starts the app.
 */
function split(folder, path) {
  const file = join(folder, path);
  const pieces = readFileSync(file, 'utf8').split(/\n(?=__d\(|globalThis\.document\?)/);
  const runtime = pieces.shift();
  const runs = pieces.filter((piece) => !piece.startsWith('__d('));
  const modules = pieces.filter((piece) => piece.startsWith('__d('));
  stopUnless(runs.length > 0 && modules.length > PARTS, `${path} has an unexpected structure.`);
  // Keep the line number of each module by empty lines, so that the script's source map is also valid for its parts.
  let previousLines = runtime.split('\n').length;
  const parts = cut(modules).map((part) => {
    const code = part.join('\n');
    const text = `${COMPILE_EARLY}${'\n'.repeat(previousLines)}${code}\npartCame();`;
    previousLines += code.split('\n').length;
    // Name each part of the app's script after its content, because browsers keep scripts in their cache by name.
    const hash = createHash('md5').update(text).digest('hex');
    const name = path.replace(/[0-9a-f]+(?=\.js$)/, hash);
    writeFileSync(join(folder, name), text);
    if (existsSync(`${file}.map`)) copyFileSync(`${file}.map`, join(folder, `${name}.map`));
    return `<script src="${name}" defer></script>`;
  });
  rmSync(file);
  rmSync(`${file}.map`, { force: true });
  const start = `let toCome=${PARTS};function partCame(){if(--toCome===0){${runs.join('\n')}\n}}`;
  return `<script>${runtime}\n${start}</script>${parts.join('')}`;
}

/**
 * Makes the browser build start faster: splits the script that starts the app, and checks that this script contains no
 * code that should load later.
 */
export function hurryStart(folder) {
  const page = join(folder, 'index.html');
  const scripts = '_expo/static/js/web';
  const names = readdirSync(join(folder, scripts)).filter((name) => name.endsWith('.js'));
  for (const word of LATER_SCRIPTS) {
    const found = names.filter((name) => name.startsWith(`${word}-`));
    stopUnless(found.length > 0, `there is no separate script "${word}".`);
    for (const name of found) checkIsLate(name, readFileSync(join(folder, scripts, name), 'utf8'));
  }
  const text = readFileSync(page, 'utf8');
  const tag = text.match(/<script src="([^"]+)" defer><\/script>/);
  stopUnless(tag, 'the page loads its script in an unexpected way.');
  writeFileSync(
    page,
    text.replace(tag[0], () => split(folder, tag[1])),
  );
}
