export interface CaptchaPage {
  /** The address of the script that draws the captcha. */
  address: string;
  siteKey: string;
  language?: string;
  /**
   * The colour scheme of the app. The captcha's page must use the same scheme, because browsers otherwise give the page
   * an opaque background.
   */
  colorScheme: 'light' | 'dark';
}

export type CaptchaMessage =
  | { type: 'solved'; token: string }
  /** The captcha has appeared, so its page must now receive all taps. */
  | { type: 'shown' }
  /** The captcha has disappeared. The user has closed it, unless "solved" was posted before. */
  | { type: 'closed' }
  | { type: 'failed' };

/** Quotes a text for a script inside HTML, where a "</script" in the text would end the script. */
const quoteForScript = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003C');

const SCRIPT_TIMEOUT_MS = 15_000;

const writeContent = (colorScheme: string) => `<style>
  :root { color-scheme: ${colorScheme}; }
  .grecaptcha-badge { visibility: hidden; }
</style>
<div id="captcha"></div>
`;

/**
 * Returns a script that runs the captcha and posts a `CaptchaMessage` for each event.
 *
 * The captcha's script doesn't report when the user closes the captcha, so the page posts "closed" whenever the captcha
 * disappears. This message is delayed by half a second, so that "solved" comes first if the user has solved the
 * captcha.
 */
const writeScript = ({ address, siteKey, language = '' }: CaptchaPage) => `(function () {
  var isShown = false;
  var post = function (type, token) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, token: token }));
  };
  var close = function () { post('closed'); };
  var fail = function () { post('failed'); };
  var timeout = setTimeout(fail, ${SCRIPT_TIMEOUT_MS});
  var watch = function () {
    var frame = document.querySelector('iframe[title*="recaptcha challenge"], iframe[src*="/bframe"]');
    var layer = frame && frame.closest('body > *');
    var isVisible = !!layer && getComputedStyle(layer).visibility !== 'hidden';
    if (isVisible === isShown) return;
    isShown = isVisible;
    if (isVisible) post('shown');
    else setTimeout(close, 500);
  };
  window.startCaptcha = function () {
    clearTimeout(timeout);
    new MutationObserver(watch).observe(document.body, { subtree: true, childList: true, attributes: true });
    grecaptcha.execute(grecaptcha.render('captcha', {
      sitekey: ${quoteForScript(siteKey)},
      size: 'invisible',
      theme: 'light',
      callback: function (token) { post('solved', token); },
      'error-callback': fail
    }));
  };
  var loader = document.createElement('script');
  loader.src = ${quoteForScript(address)} + '?onload=startCaptcha&render=explicit&hl=' + ${quoteForScript(language)};
  loader.onerror = fail;
  document.head.appendChild(loader);
})();`;

/** Returns the HTML of a page that runs the captcha. */
export const writeCaptchaPage = (page: CaptchaPage) => `<!DOCTYPE html>
${writeContent(page.colorScheme)}<script>${writeScript(page)}</script>`;

/** Returns a script that runs the captcha in a page that has loaded, and replaces the content of this page. */
export const writeCaptchaScript = (page: CaptchaPage) =>
  `document.body.innerHTML = ${quoteForScript(writeContent(page.colorScheme))};\n${writeScript(page)}`;
