/*
 * Builds a page of links, one for each game listed under `turbo-demo` in `vendors`, and places it
 * in the shared frame. The language flag in `look` selects the title, the names of the games and
 * the language passed on to them.
 */
import { html, raw } from 'hono/html';
import { framePage } from '../authorization/frame-page';
import type { PageAppearance } from '../page';
import { vendors } from './vendors';

const STYLE = raw(`<style>
  nav { grid-template-columns: repeat(auto-fill, minmax(136px, 1fr)); gap: 12px; justify-items: stretch; }
  nav a {
    display: grid;
    place-items: center;
    min-height: 88px;
    border-radius: 16px;
    background: var(--field);
    font-size: 16px;
    font-weight: 600;
    text-align: center;
    text-decoration: none;
  }
</style>`);

/** The page with all games that can be played for play money. */
export function demosPage(look: PageAppearance) {
  const { russian } = look;
  const language = russian ? 'ru' : 'en';
  // All links share these parameters. `URLSearchParams` encodes the slashes in the return address.
  const query = new URLSearchParams({ currency: 'USD', lang: language, return_url: '/game-browser/' });
  return framePage(
    look,
    russian ? 'Демо-игры' : 'Demo games',
    html`${STYLE}
      <nav>
        ${vendors['turbo-demo'].games.map(
          ({ id, name }) => html`<a href="/partners/turbo-demo/${id}?${query}">${name[language]}</a>`,
        )}
      </nav>`,
  );
}
