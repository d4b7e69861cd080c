import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { giveUp } from './shell.mjs';

/** A phone compiles a script on one core, for a second or more. Further parts win nothing. */
const PARTS = 4;

/**
 * Most of the first script runs at the start. This first line has Chromium compile it beside the main thread while it
 * loads; others take it for a comment.
 */
const COMPILE_EARLY = '//# allFunctionsCalledOnLoad';

/**
 * What follows the first odds. Asked for by the app, it would wait behind all that the server is asked: with a slow
 * one, tabs would have no icons and nothing to show. The line is free while the first script is compiled.
 */
const SOON_NEEDED = ['deferred', 'lottie_light'];

/** What can't be done here any more isn't left out in silence: every start would be slower. */
const stopUnless = (isAsExpected, what) => {
  if (!isAsExpected) giveUp(`scripts/lib/hurry-start.mjs: ${what}`);
};

/** Texts in their order, in parts of about the same length. */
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
 * A script that comes later begins with the module that was asked for, which names what it passes on. Whatever of that isn't
 * in the script too has been drawn into the first one, by an import in something that the start needs.
 */
function checkIsLate(name, text) {
  const modules = [...text.matchAll(/,(\d+),(\[[\d,]*\]|\{.*\})\);?$/gm)];
  const [first] = modules;
  stopUnless(first?.[2].startsWith('['), `${name} doesn't begin with a module.`);
  const here = new Set(modules.map(([, id]) => Number(id)));
  const early = JSON.parse(first[2]).flatMap((id, place) => (here.has(id) ? [] : place));
  // Each is passed on by a getter.
  const names = early.map(
    (place) => text.match(`"(\\w+)",{[^}]*r\\(d\\[${place}\\]\\)`)?.[1] ?? `import ${place + 1}`,
  );
  stopUnless(
    early.length === 0,
    `the first script has what should come later, in ${name}: ${names.join(', ')}.`,
  );
}

/**
 * Writes the script in parts, and gives what the page holds instead of it. A part only says what modules there are, and
 * may come at any time, so also again after a failure. With the last one the page runs them.
 */
function split(folder, path) {
  const file = join(folder, path);
  const pieces = readFileSync(file, 'utf8').split(/\n(?=__d\(|globalThis\.document\?)/);
  const runtime = pieces.shift();
  const runs = pieces.filter((piece) => !piece.startsWith('__d('));
  const modules = pieces.filter((piece) => piece.startsWith('__d('));
  stopUnless(runs.length > 0 && modules.length > PARTS, `${path} is built otherwise than before.`);
  rmSync(file);
  const parts = cut(modules).map((part) => {
    const text = [COMPILE_EARLY, ...part, 'partCame();'].join('\n');
    // Browsers keep a script for ever under its name.
    const hash = createHash('md5').update(text).digest('hex');
    const name = path.replace(/[0-9a-f]+(?=\.js$)/, hash);
    writeFileSync(join(folder, name), text);
    return `<script src="${name}" defer></script>`;
  });
  const start = `let toCome=${PARTS};function partCame(){if(--toCome===0){${runs.join('\n')}\n}}`;
  return `<script>${runtime}\n${start}</script>${parts.join('')}`;
}

/** Adds to the bundler's page and scripts what only browsers need. */
export function hurryStart(folder) {
  const page = join(folder, 'index.html');
  const scripts = '_expo/static/js/web';
  const names = readdirSync(join(folder, scripts));
  const soonNeeded = SOON_NEEDED.flatMap((word) => {
    const found = names.filter((name) => name.startsWith(`${word}-`));
    stopUnless(found.length > 0, `there is no script of its own for "${word}".`);
    return found;
  });
  for (const name of soonNeeded) checkIsLate(name, readFileSync(join(folder, scripts, name), 'utf8'));
  const links = soonNeeded.map(
    (name) => `<link rel="preload" as="script" fetchpriority="low" href="/${scripts}/${name}"/>`,
  );
  const text = readFileSync(page, 'utf8');
  const tag = text.match(/<script src="([^"]+)" defer><\/script>/);
  stopUnless(tag, 'the page names its script otherwise than before.');
  writeFileSync(
    page,
    text.replace(tag[0], () => split(folder, tag[1])).replace('</head>', () => `${links.join('')}</head>`),
  );
}
