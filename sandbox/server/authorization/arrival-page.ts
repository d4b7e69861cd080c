import { html } from 'hono/html';
import type { PageLook } from '../page';
import { framePage } from './frame-page';

const TEXTS = {
  en: { title: 'One moment…', logIn: 'Log in' },
  ru: { title: 'Одну минуту…', logIn: 'Войти' },
};

/** Where the other pages end: the app reads the address and leaves. Who stays here can try again. */
export function arrivalPage(look: PageLook, search: string) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return framePage(look, texts.title, html`<nav><a href="ui-light/login${search}">${texts.logIn}</a></nav>`);
}
