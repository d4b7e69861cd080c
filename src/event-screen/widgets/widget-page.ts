interface WidgetPage {
  /** The id of the element in which the widget is drawn. */
  containerId: string;
  language?: string;
  /** The address of the script that draws the widgets. */
  address: string;
}

/** If the provider's script fails to load, the page stays empty. Load the script again after this time. */
const RETRY_DELAY_MS = 5000;

/** Converts a text to a JavaScript string. Escapes "<", because "</script" in the text would end the page's script. */
const quote = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003C');

/**
 * Returns an HTML page for a widget. Other scripts call its function `SIR` to draw the widget. The function stores
 * these calls until the provider's script has loaded.
 */
export const writeWidgetPage = ({ containerId, language = '', address }: WidgetPage) => `
<div id="${containerId}"><script>
(function (name, address, language) {
  if (!window[name]) {
    window[name] = function () { (window[name].q = window[name].q || []).push(arguments); };
    window[name].l = Date.now();
    window[name].o = { language: language };
  }
  var first = document.getElementsByTagName('script')[0];
  var load = function () {
    var loader = document.createElement('script');
    loader.async = true;
    loader.src = address;
    loader.setAttribute('n', name);
    loader.onerror = function () {
      loader.remove();
      setTimeout(load, ${RETRY_DELAY_MS});
    };
    first.parentNode.insertBefore(loader, first);
  };
  load();
})('SIR', ${quote(address)}, ${quote(language)});
</script></div>`;

interface Widget {
  containerId: string;
  name: string;
  matchId?: string;
  options?: Record<string, string | boolean>;
}

/**
 * Returns a script that draws the widget, unless the page already contains it or hasn't loaded. Returns an empty text
 * if the match id contains anything but digits, because the id becomes part of the script.
 */
export const writeWidgetCall = ({ containerId, name, matchId = '', options }: Widget) =>
  /^\d+$/.test(matchId)
    ? `if (window.SIR && !window.hasWidget) {
  window.hasWidget = true;
  SIR('addWidget', '#${containerId}', '${name}', ${JSON.stringify({ matchId: Number(matchId), ...options })});
}`
    : '';
