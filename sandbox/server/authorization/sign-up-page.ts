import { html } from 'hono/html';
import { framePage } from './frame-page';
import { smsField } from './sms-codes';
import type { Visit } from './visit';

const TEXTS = {
  en: {
    title: 'Sign up',
    phone: 'Phone number',
    password: 'Password',
    submit: 'Sign up',
    logIn: 'Log in',
    rules: 'By signing up you accept the terms',
    phoneWrong: 'A phone number has 11 digits, such as +7 701 000 00 03',
    phoneKnown: 'This number has signed up already',
    passwordWrong: 'At least 6 Latin letters, digits or signs, without spaces',
  },
  ru: {
    title: 'Регистрация',
    phone: 'Номер телефона',
    password: 'Пароль',
    submit: 'Зарегистрироваться',
    logIn: 'Войти',
    rules: 'Регистрируясь, вы принимаете правила',
    phoneWrong: 'В номере 11 цифр, например +7 701 000 00 03',
    phoneKnown: 'Этот номер уже зарегистрирован',
    passwordWrong: 'Не меньше 6 латинских букв, цифр или знаков, без пробелов',
  },
};

export interface SignUpState {
  phone?: string;
  wrong?: 'phoneWrong' | 'phoneKnown' | 'passwordWrong';
  /** The code that was sent by SMS. Only set once phone number and password are accepted. */
  sms?: string;
  isCodeWrong?: boolean;
}

export function signUpPage({ look, search, rulesAddress }: Visit, state: SignUpState = {}) {
  const { phone = '', wrong, sms, isCodeWrong = false } = state;
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  const isPasswordWrong = wrong === 'passwordWrong';
  return framePage(
    look,
    texts.title,
    html`<form method="post">
        <label>
          ${texts.phone}
          <input name="phone" value="${phone}" type="tel" autocomplete="username" required
            ${sms || isPasswordWrong ? '' : 'autofocus'} />
        </label>
        <label>
          ${texts.password}
          <input name="password" type="password" autocomplete="new-password" required data-kept
            ${isPasswordWrong ? 'autofocus' : ''} />
        </label>
        ${wrong ? html`<p class="wrong" role="alert">${texts[wrong]}</p>` : ''}
        ${sms ? smsField(look, { sms, isWrong: isCodeWrong }) : ''}
        <button>${texts.submit}</button>
      </form>
      <nav>
        ${rulesAddress ? html`<a href="${rulesAddress}" target="_blank">${texts.rules}</a>` : ''}
        <a href="../ui-light/login${search}">${texts.logIn}</a>
      </nav>`,
  );
}
