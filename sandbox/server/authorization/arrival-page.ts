import { html, raw } from 'hono/html';
import type { PageLook } from '../page';
import { framePage } from './frame-page';

const TEXTS = {
  en: { title: 'One moment…', logIn: 'Log in' },
  ru: { title: 'Одну минуту…', logIn: 'Войти' },
};

/** The way back is for those whom the app leaves here. */
const STYLE = raw(`<style>
  @keyframes wait { from, to { visibility: hidden; } }
  nav { animation: wait 3s; }
</style>`);

/** Where the other pages end: the app reads the address and leaves. */
export function arrivalPage(look: PageLook, search: string) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return framePage(
    look,
    texts.title,
    html`${STYLE}<nav><a href="ui-light/login${search}">${texts.logIn}</a></nav>`,
  );
}
