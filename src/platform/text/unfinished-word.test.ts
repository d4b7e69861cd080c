const page = new EventTarget();
const CHROME_ON_TABLETS = 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/140.0.0.0 Safari/537.36';
Object.assign(globalThis, { navigator: { userAgent: CHROME_ON_TABLETS } });
Object.assign(window, { addEventListener: page.addEventListener.bind(page) });

it.each([
  ['submits a field whose last word is unfinished', 13, false],
  ['only confirms a Chinese or Japanese word', 229, true],
])('on Android, Enter %s', (_, keyCode, isComposing) => {
  require('./index.web');
  const event = Object.assign(new Event('keydown'), { keyCode, isComposing: true });
  page.dispatchEvent(event);
  expect(event.isComposing).toBe(isComposing);
});
