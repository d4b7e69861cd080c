export const PHONE_STYLE = `
  :root {
    color-scheme: light dark;
    --sky: light-dark(#f7f7f8, #202224);
    --ground: light-dark(#dfe1e4, #121314);
    --text: light-dark(#1a1a1a, #f2f2f2);
    --quiet: light-dark(#666666, #999999);
    --line: light-dark(#0000001a, #ffffff1a);
    --bezel: light-dark(#1a1a1a, #050505);
    --rim: light-dark(#4d4d4d, #3a3a3a);
    --shadow: light-dark(#00000038, #000000a6);
  }
  * { box-sizing: border-box; }
  html, body { height: 100%; margin: 0; }
  body {
    display: flex;
    align-items: safe center;
    justify-content: safe center;
    gap: 72px;
    overflow: auto;
    background: linear-gradient(var(--sky), var(--ground));
    color: var(--text);
    font: 15px/1.5 -apple-system, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif;
  }
  .place { flex: none; width: calc(414px * var(--scale)); height: calc(868px * var(--scale)); }
  .phone {
    width: 414px;
    height: 868px;
    padding: 12px;
    border-radius: 32px;
    background: var(--bezel);
    box-shadow: inset 0 0 0 2px var(--rim), 0 32px 72px -16px var(--shadow), 0 4px 16px var(--shadow);
    transform: scale(var(--scale));
    transform-origin: 0 0;
  }
  iframe { display: block; width: 390px; height: 844px; border: 0; border-radius: 20px; background: #0d0d0d; }
  aside { width: 280px; }
  h1 { margin: 0 0 8px; font-size: 28px; line-height: 1.2; letter-spacing: -0.02em; }
  p { margin: 0 0 32px; color: var(--quiet); }
  h2 { margin: 0 0 4px; font-size: 13px; font-weight: 600; color: var(--quiet); }
  ul { margin: 0; padding: 0; list-style: none; }
  li { display: grid; grid-template-columns: 1fr auto; gap: 0 12px; padding: 12px 0; border-top: 1px solid var(--line); }
  strong { grid-column: 1 / -1; font-weight: 600; }
  code { color: var(--quiet); font: 13px/1.6 ui-monospace, Menlo, Consolas, monospace; user-select: all; }
  @media (max-width: 860px) { aside { display: none; } }
  @media (max-width: 600px) {
    .place, .phone, iframe { width: 100%; height: 100%; border-radius: 0; }
    .phone { padding: 0; box-shadow: none; transform: none; }
  }
`;
