import { writeFramePage } from './frame-page';

const html = '<!DOCTYPE html>\n<div id="game"></div>';

it('keeps the doctype first, and runs the caller’s script after the page', () => {
  const page = writeFramePage(
    { html, baseUrl: 'https://games.test/?a="' },
    { injectedJavaScript: 'start()' },
  );
  expect(page).toMatch(/^<!DOCTYPE html><base href="https:\/\/games.test\/\?a=&quot;"><script>/);
  expect(page).toMatch(/<div id="game"><\/div><script>start\(\)<\/script>$/);
});

it('escapes script tags in texts, so that they don’t end the script', () => {
  const script = 'window.text = "</SCRIPT><!-- $&";';
  const page = writeFramePage({ html }, { injectedJavaScript: script });
  const written = page.slice(page.lastIndexOf('<script>') + '<script>'.length, -'</script>'.length);
  const window = { text: '' };
  new Function('window', written)(window);
  expect(written).not.toMatch(/<\/script|<!--/i);
  expect(window.text).toBe('</SCRIPT><!-- $&');
});
