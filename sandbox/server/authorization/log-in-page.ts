import { html } from 'hono/html';
import type { PageAppearance } from '../page';
import { framePage } from './frame-page';
import type { Visit } from './visit';

const TEXTS = {
  en: {
    title: 'Log in',
    login: 'Phone number',
    password: 'Password',
    submit: 'Log in',
    wrong: 'Wrong phone number or password',
    recover: 'Forgot your password?',
    signUp: 'Sign up',
    refused: 'This page can’t be used',
    refusedDetail: 'The address to return to is missing or not allowed.',
  },
  ru: {
    title: 'Вход',
    login: 'Номер телефона',
    password: 'Пароль',
    submit: 'Войти',
    wrong: 'Неверный номер телефона или пароль',
    recover: 'Забыли пароль?',
    signUp: 'Зарегистрироваться',
    refused: 'Страница недоступна',
    refusedDetail: 'Адрес возврата не указан или не разрешён.',
  },
};

/**
 * Creates the log-in page. After a failed attempt, `rejectedLogin` is the login that the user has typed, so that the
 * page can show it again.
 */
export function logInPage({ look, search }: Visit, rejectedLogin?: string) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  const rejected = rejectedLogin !== undefined;
  return framePage(
    look,
    texts.title,
    html`<form method="post">
        <label>
          ${texts.login}
          <input name="login" value="${rejectedLogin ?? ''}" autocomplete="username" inputmode="tel"
            required ${rejected ? '' : 'autofocus'} />
        </label>
        <label>
          ${texts.password}
          <input name="password" type="password" autocomplete="current-password" required
            ${rejected ? 'autofocus' : ''} />
        </label>
        ${rejected ? html`<p class="wrong" role="alert">${texts.wrong}</p>` : ''}
        <button>${texts.submit}</button>
      </form>
      <nav>
        <a href="../ui-light/recovery${search}">${texts.recover}</a>
        <a href="../api/fast-sign-up${search}">${texts.signUp}</a>
      </nav>`,
  );
}

export function refusalPage(look: PageAppearance) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return framePage(look, texts.refused, html`<p>${texts.refusedDetail}</p>`);
}
