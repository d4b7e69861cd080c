interface CaptchaPage {
  /** Of the script that draws the captcha. */
  address: string;
  siteKey: string;
  language?: string;
  /** Only a page of the same scheme lets a browser show what lies behind it. */
  colorScheme: 'light' | 'dark';
}

export type CaptchaMessage =
  | { type: 'solved'; token: string }
  /** It asks the user for something: nobody else may get his taps. */
  | { type: 'shown' }
  /** By the user. */
  | { type: 'closed' }
  | { type: 'failed' };

/** As it may stand inside a page's script, which the first "</script" would end. */
const quote = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003C');

/** How long the script may take. */
const PATIENCE = 15_000;

/**
 * Solves by itself or asks the user. It doesn't tell when he closes the question: only the visibility of the layer
 * around its frame does, which goes when he has answered, too, with the solution close behind.
 */
export const writeCaptchaPage = ({
  address,
  siteKey,
  language = '',
  colorScheme,
}: CaptchaPage) => `<!DOCTYPE html>
<style>
  :root { color-scheme: ${colorScheme}; }
  .grecaptcha-badge { visibility: hidden; }
</style>
<div id="captcha"></div>
<script>(function () {
  var isShown = false;
  var tell = function (type, token) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, token: token }));
  };
  var close = function () { tell('closed'); };
  var fail = function () { tell('failed'); };
  var impatience = setTimeout(fail, ${PATIENCE});
  var watch = function () {
    var frame = document.querySelector('iframe[title*="recaptcha challenge"], iframe[src*="/bframe"]');
    var layer = frame && frame.closest('body > *');
    var isVisible = !!layer && getComputedStyle(layer).visibility !== 'hidden';
    if (isVisible === isShown) return;
    isShown = isVisible;
    if (isVisible) tell('shown');
    else setTimeout(close, 500);
  };
  window.startCaptcha = function () {
    clearTimeout(impatience);
    new MutationObserver(watch).observe(document.body, { subtree: true, childList: true, attributes: true });
    grecaptcha.execute(grecaptcha.render('captcha', {
      sitekey: ${quote(siteKey)},
      size: 'invisible',
      theme: 'light',
      callback: function (token) { tell('solved', token); },
      'error-callback': fail
    }));
  };
  var loader = document.createElement('script');
  loader.src = ${quote(address)} + '?onload=startCaptcha&render=explicit&hl=' + ${quote(language)};
  loader.onerror = fail;
  document.head.appendChild(loader);
})();</script>`;
