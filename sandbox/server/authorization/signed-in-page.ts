import { html, raw } from 'hono/html';
import type { PageAppearance } from '../page';
import { framePage } from './frame-page';

const TEXTS = {
  en: { title: 'One moment…', logIn: 'Log in' },
  ru: { title: 'Одну минуту…', logIn: 'Войти' },
};

/**
 * The page that opens after the log-in normally closes at once. If it is still open after three seconds, this style
 * shows its "Log in" link.
 */
const STYLE = raw(`<style>
  @keyframes wait { from, to { visibility: hidden; } }
  nav { animation: wait 3s; }
</style>`);

/**
 * The page that opens after the log-in. Its address contains a code, with which the app requests the user's access
 * token. The app then closes the page.
 */
export function signedInPage(look: PageAppearance, search: string) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return framePage(
    look,
    texts.title,
    html`${STYLE}<nav><a href="ui-light/login${search}">${texts.logIn}</a></nav>`,
  );
}
