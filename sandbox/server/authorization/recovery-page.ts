import { html } from 'hono/html';
import { framePage } from './frame-page';
import { smsField } from './sms-codes';
import type { Visit } from './visit';

const TEXTS = {
  en: {
    title: 'New password',
    login: 'Phone number',
    password: 'New password',
    next: 'Next',
    submit: 'Set the password',
    logIn: 'Log in',
    loginWrong: 'Nobody has signed up with this number',
    passwordWrong: 'At least 6 Latin letters, digits or signs, without spaces',
  },
  ru: {
    title: 'Новый пароль',
    login: 'Номер телефона',
    password: 'Новый пароль',
    next: 'Дальше',
    submit: 'Сохранить пароль',
    logIn: 'Войти',
    loginWrong: 'Этот номер не зарегистрирован',
    passwordWrong: 'Не меньше 6 латинских букв, цифр или знаков, без пробелов',
  },
};

export interface RecoveryState {
  login?: string;
  wrong?: 'loginWrong' | 'passwordWrong';
  /** The code that was sent to the user by SMS. */
  sms?: string;
  isCodeWrong?: boolean;
}

export function recoveryPage({ look, search }: Visit, state: RecoveryState = {}) {
  const { login = '', wrong, sms, isCodeWrong = false } = state;
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  const isPasswordWrong = wrong === 'passwordWrong';
  return framePage(
    look,
    texts.title,
    html`<form method="post">
        <label>
          ${texts.login}
          <input name="login" value="${login}" autocomplete="username" inputmode="tel" required
            ${sms ? 'readonly' : 'autofocus'} />
        </label>
        ${
          sms &&
          html`${smsField(look, { sms, isWrong: isCodeWrong, isFine: isPasswordWrong })}
            <label>
              ${texts.password}
              <input name="password" type="password" autocomplete="new-password" required data-kept
                ${isPasswordWrong ? 'autofocus' : ''} />
            </label>`
        }
        ${wrong ? html`<p class="wrong" role="alert">${texts[wrong]}</p>` : ''}
        <button>${sms ? texts.submit : texts.next}</button>
      </form>
      <nav><a href="../ui-light/login${search}">${texts.logIn}</a></nav>`,
  );
}
