import { html, raw } from 'hono/html';

export interface PageLook {
  russian: boolean;
  /** The app's own theme; without one the page follows the device. */
  theme?: string;
}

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

const STYLE = raw(`
  :root {
    color-scheme: light dark;
    --page: light-dark(#f2f2f2, #0d0d0d);
    --field: light-dark(#ffffff, #1a1a1a);
    --text: light-dark(#0d0d0d, #ffffff);
    --quiet: light-dark(#666666, #999999);
    --accent: light-dark(#262626, #ffffff);
    --on-accent: light-dark(#ffffff, #0d0d0d);
    --error: light-dark(#da1d0b, #f54d3d);
  }
  [data-theme='light'] { color-scheme: light; }
  [data-theme='dark'] { color-scheme: dark; }
  * { box-sizing: border-box; }
  body {
    margin: 0;
    min-height: 100vh;
    min-height: 100dvh;
    padding: 32px 16px;
    background: var(--page);
    color: var(--text);
    font: 16px/1.4 -apple-system, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif;
    -webkit-tap-highlight-color: transparent;
  }
  main { max-width: 358px; margin: 0 auto; }
  h1 { margin: 0 0 24px; font-size: 32px; line-height: 40px; letter-spacing: -0.01em; }
  p { margin: 0 0 16px; color: var(--quiet); }
  .wrong { color: var(--error); }
  label { display: block; margin-bottom: 16px; color: var(--quiet); font-size: 14px; }
  input, button { width: 100%; height: 56px; border-radius: 16px; font: inherit; font-size: 16px; }
  input {
    margin-top: 8px;
    padding: 0 16px;
    border: 1px solid transparent;
    background: var(--field);
    color: var(--text);
    outline: none;
  }
  input:focus { border-color: var(--accent); }
  button {
    margin-top: 8px;
    border: 0;
    background: var(--accent);
    color: var(--on-accent);
    font-weight: 600;
    cursor: pointer;
  }
  button:active { opacity: 0.8; }
  button:focus-visible { outline: 2px solid var(--accent); outline-offset: 2px; }
`);

function page({ russian, theme }: PageLook, title: string, content: unknown) {
  return html`<!DOCTYPE html>
<html lang="${russian ? 'ru' : 'en'}" data-theme="${theme ?? 'device'}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
    <title>${title}</title>
    <style>${STYLE}</style>
  </head>
  <body>
    <main>
      <h1>${title}</h1>
      ${content}
    </main>
  </body>
</html>`;
}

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
