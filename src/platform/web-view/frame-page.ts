/** Marks what a page sends to the app, as it may send other things to the window around it. */
export const MESSAGE_KEY = 'webViewMessage';

const bridge = `window.ReactNativeWebView = {
  postMessage: function (data) { parent.postMessage({ ${MESSAGE_KEY}: String(data) }, '*'); }
};`;

interface Scripts {
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
}

/** What a web view runs before the page, and after it. */
export const scriptsOf = (scripts: Scripts) => ({
  before: `${bridge}\n${scripts.injectedJavaScriptBeforeContentLoaded ?? ''}`,
  after: scripts.injectedJavaScript ?? '',
});

// Inside an element the first "</script" ends it, even within a text.
const element = (script: string) => `<script>${script.replace(/<(?=\/script|!--)/gi, '\\x3C')}</script>`;

/** An inline page together with its scripts: nothing can be put into a sandboxed frame later. */
export const writeFramePage = ({ html, baseUrl }: { html: string; baseUrl?: string }, scripts: Scripts) => {
  const { before, after } = scriptsOf(scripts);
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('"', '&quot;')}">` : '';
  // Without a doctype in the first place the page would be laid out by other rules.
  const [doctype = ''] = /^\s*<!doctype[^>]*>/i.exec(html) ?? [];
  return doctype + base + element(before) + html.slice(doctype.length) + element(after);
};
