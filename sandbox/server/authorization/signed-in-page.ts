import { html, raw } from 'hono/html';
import type { PageAppearance } from '../page';
import { framePage } from './frame-page';

const TEXTS = {
  en: { title: 'One moment…', logIn: 'Log in' },
  ru: { title: 'Одну минуту…', logIn: 'Войти' },
};

/** Hides the link back for three seconds. Only users whom the app leaves on this page need it. */
const STYLE = raw(`<style>
  @keyframes wait { from, to { visibility: hidden; } }
  nav { animation: wait 3s; }
</style>`);

/** The page at the redirect address. The app reads the address and closes the page. */
export function signedInPage(look: PageAppearance, search: string) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return framePage(
    look,
    texts.title,
    html`${STYLE}<nav><a href="ui-light/login${search}">${texts.logIn}</a></nav>`,
  );
}
