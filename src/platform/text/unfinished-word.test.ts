const page = new EventTarget();
Object.assign(globalThis, { navigator: { userAgent: 'Android' } });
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
