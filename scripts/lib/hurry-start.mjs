import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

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
const SOON_NEEDED = /^(rest|lottie_light)-/;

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
 * Writes the script in parts, and gives what the page holds instead of it. A part only says what modules there are, and
 * may come at any time, so also again after a failure. With the last one the page runs them.
 */
function split(folder, path) {
  const file = join(folder, path);
  const pieces = readFileSync(file, 'utf8').split(/\n(?=__d\(|globalThis\.document\?)/);
  const runtime = pieces.shift();
  const runs = pieces.filter((piece) => !piece.startsWith('__d('));
  const modules = pieces.filter((piece) => piece.startsWith('__d('));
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
  const links = readdirSync(join(folder, scripts))
    .filter((name) => SOON_NEEDED.test(name))
    .map((name) => `<link rel="preload" as="script" fetchpriority="low" href="/${scripts}/${name}"/>`);
  const text = readFileSync(page, 'utf8')
    .replace(/<script src="([^"]+)" defer><\/script>/, (_, path) => split(folder, path))
    .replace('</head>', () => `${links.join('')}</head>`);
  writeFileSync(page, text);
}
