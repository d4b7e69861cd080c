import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import type { User } from '../../world';
import type { Services } from '../context';
import { STORE_APPEARANCE } from '../page-appearance';
import { PHONE_STYLE } from './phone-style';

/**
 * Shows the app in a frame of phone size if the window is wide, because the app's layout follows the size of its
 * window. Phones in landscape format get no frame.
 */
const LEAD = `<script>
  if (self === top && innerWidth > 600 && !(innerHeight < 500 && matchMedia('(pointer: coarse)').matches))
    location.replace('/phone' + location.pathname + location.search + location.hash);
</script>`;

/** Settings such as feature flags. They replace the values with which the app was built. */
export type BuildValues = Record<string, string>;

const metaOf = ([name, value]: [string, string]) => html`<meta name="build:${name}" content="${value}" />`;

/**
 * Adds the given settings to the app's HTML page, and scripts such as the one that shows the app in a phone frame if
 * the window is wide. This script must follow the viewport tag, because phones report the width of a desktop screen to
 * scripts above this tag.
 */
export const completePage = (page: string, values: BuildValues) => {
  const added = `${Object.entries(values).map(metaOf).join('')}${LEAD}${STORE_APPEARANCE}`;
  return page.replace('</head>', () => `${added}</head>`);
};

const SCRIPT = raw(`
  const { origin, pathname, search, hash } = location;
  document.querySelector('iframe').src = origin + (pathname.slice('/phone'.length) || '/') + search + hash;
  // This page shows the app inside the outline of a phone, which is scaled to fit into the window. If the user zooms
  // in, the phone must grow with the rest of the page, so measure the zoom relative to the initial ratio.
  const initialRatio = devicePixelRatio;
  const fit = () => {
    const zoom = Math.max(1, devicePixelRatio / initialRatio);
    const scale = Math.min(1, (innerHeight * zoom - 48) / 868);
    document.documentElement.style.setProperty('--scale', scale);
  };
  addEventListener('resize', fit);
  fit();
`);

const userRow = ({ description, login, password }: User) => html`
  <li>
    <strong>${description}</strong>
    <code>${login}</code>
    <code>${password}</code>
  </li>`;

const phonePage = (users: User[]) => html`<!DOCTYPE html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
    <title>Quelmar</title>
    <link rel="icon" href="data:," />
    <style>${raw(PHONE_STYLE)}</style>
  </head>
  <body>
    <div class="place">
      <div class="phone"><iframe title="Quelmar" allow="autoplay; clipboard-write; fullscreen"></iframe></div>
    </div>
    <aside>
      <h1>Quelmar</h1>
      <p>The phone app in a browser, playing against a simulated betting server. No real matches, no real money.</p>
      <h2>Test users: login and password</h2>
      <ul>${users.filter(({ description }) => description).map(userRow)}</ul>
    </aside>
    <script>${SCRIPT}</script>
  </body>
</html>`;

export const phoneRoutes = ({ world }: Services) =>
  new Hono().get('/*', (context) => {
    context.header('cache-control', 'no-cache');
    return context.html(phonePage(world.users()));
  });
