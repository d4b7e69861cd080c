import { html } from 'hono/html';
import { type PageLook, page } from '../page';

const TEXTS = {
  en: {
    title: 'Log in',
    login: 'Login',
    password: 'Password',
    submit: 'Log in',
    wrong: 'Wrong login or password',
    refused: 'This page can’t be used',
    refusedDetail: 'The address to return to is missing or not allowed.',
  },
  ru: {
    title: 'Вход',
    login: 'Логин',
    password: 'Пароль',
    submit: 'Войти',
    wrong: 'Неверный логин или пароль',
    refused: 'Страница недоступна',
    refusedDetail: 'Адрес возврата не указан или не разрешён.',
  },
};

/** The form returns to the very address that drew it. `rejectedLogin` is what was typed in vain. */
export function logInPage(look: PageLook, rejectedLogin?: string) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  const rejected = rejectedLogin !== undefined;
  return page(
    look,
    texts.title,
    html`<form method="post">
        <label>
          ${texts.login}
          <input name="login" value="${rejectedLogin ?? ''}" autocomplete="username" autocapitalize="none"
            spellcheck="false" required ${rejected ? '' : 'autofocus'} />
        </label>
        <label>
          ${texts.password}
          <input name="password" type="password" autocomplete="current-password" required
            ${rejected ? 'autofocus' : ''} />
        </label>
        ${rejected ? html`<p class="wrong" role="alert">${texts.wrong}</p>` : ''}
        <button>${texts.submit}</button>
      </form>`,
  );
}

export function refusalPage(look: PageLook) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return page(look, texts.refused, html`<p>${texts.refusedDetail}</p>`);
}
