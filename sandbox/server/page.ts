import { html, raw } from 'hono/html';

export interface PageAppearance {
  russian: boolean;
  /**
   * The app shows the simulated server's web pages in its own theme: "light" or "dark". By default, they use the
   * device's theme.
   */
  theme?: string;
}

export const PAGE_STYLE = `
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
    background: var(--page);
    color: var(--text);
    font: 16px/1.4 -apple-system, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif;
    -webkit-tap-highlight-color: transparent;
  }
  /*
   * Give the content its own background, because the app changes the background of the body when it shows this page in
   * a web view.
   */
  main {
    position: absolute;
    inset: 0;
    padding: 32px max(16px, 50% - 179px);
    overflow: auto;
    background: var(--page);
  }
  h1 { margin: 0 0 24px; font-size: 32px; line-height: 40px; letter-spacing: -0.01em; }
  p { margin: 0 0 16px; color: var(--quiet); }
  .wrong { color: var(--error); }
  output { color: var(--text); font-weight: 600; }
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
  button:active, button:disabled { opacity: 0.8; }
  button:focus-visible { outline: 2px solid var(--accent); outline-offset: 2px; }
  nav { display: grid; gap: 4px; margin-top: 16px; justify-items: center; }
  a { padding: 12px; color: var(--text); font-size: 14px; }
`;

/** Creates a page that the app opens in a web view. */
export function page({ russian, theme }: PageAppearance, title: string, content: unknown) {
  return html`<!DOCTYPE html>
<html lang="${russian ? 'ru' : 'en'}" data-theme="${theme ?? 'device'}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
    <title>${title}</title>
    <style>${raw(PAGE_STYLE)}</style>
  </head>
  <body>
    <main>
      <h1>${title}</h1>
      ${content}
    </main>
  </body>
</html>`;
}
