// Draws the pictures of src/assets/images, except photographs: all of them, or those whose path contains the given
// word.
//   npx tsx scripts/pictures/build.mjs
//   npx tsx scripts/pictures/build.mjs app-icons

import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import { findBrowser } from '../lib/browser.mjs';
import { root } from '../lib/shell.mjs';
import { about } from './about.mjs';
import { appIcons } from './app-icons.mjs';
import { games } from './games.mjs';
import { promotions } from './promotions.mjs';
import { stories } from './stories.mjs';
import { themes } from './themes.mjs';

const [word = ''] = process.argv.slice(2);

/** Each picture has a path, a size in pixels and an SVG of that size. */
const pictures = [...appIcons, ...themes, ...about, ...promotions, ...stories, ...games].filter(({ path }) =>
  path.includes(word),
);
if (!pictures.length) throw new Error(`No picture is called "${word}".`);

const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });
const page = await browser.newPage();
for (const { path, width, height, svg } of pictures) {
  const file = join(root, 'src/assets/images', path);
  mkdirSync(dirname(file), { recursive: true });
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
  await page.screenshot({ path: file, omitBackground: true });
  console.log(path);
}
await browser.close();
