/**
 * Marks the messages that a page sends to the app by `ReactNativeWebView`. Scripts in the page may also send other
 * messages, which the app must ignore.
 */
export const MESSAGE_KEY = 'webViewMessage';

const bridge = `window.ReactNativeWebView = {
  postMessage: function (data) { parent.postMessage({ ${MESSAGE_KEY}: String(data) }, '*'); }
};`;

interface Scripts {
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
}

/**
 * Returns the scripts to run before and after the content of a web page. Adds a script by which the page can send
 * messages to the app.
 */
export const scriptsOf = (scripts: Scripts) => ({
  before: `${bridge}\n${scripts.injectedJavaScriptBeforeContentLoaded ?? ''}`,
  after: scripts.injectedJavaScript ?? '',
});

// Escape "</script" and "<!--" in the script, because browsers read them as HTML even inside a string.
const element = (script: string) => `<script>${script.replace(/<(?=\/script|!--)/gi, '\\x3C')}</script>`;

/**
 * Adds `scripts` to an HTML page before an iframe displays it. The iframe is sandboxed, so the app can't run scripts in
 * it later.
 */
export const writeFramePage = ({ html, baseUrl }: { html: string; baseUrl?: string }, scripts: Scripts) => {
  const { before, after } = scriptsOf(scripts);
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('"', '&quot;')}">` : '';
  // Keep the doctype at the start of the page, because browsers would otherwise use an outdated layout mode.
  const [doctype = ''] = /^\s*<!doctype[^>]*>/i.exec(html) ?? [];
  return doctype + base + element(before) + html.slice(doctype.length) + element(after);
};
