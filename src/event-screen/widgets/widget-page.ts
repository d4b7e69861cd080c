interface WidgetPage {
  /** The id of the element in which the widget is drawn. */
  containerId: string;
  language?: string;
  /** The address of a script from another company. The script draws an animation or statistics of a match. */
  address: string;
}

/**
 * If the script that draws an animation or statistics of a match fails to load, it is requested again after this time.
 */
const RETRY_DELAY_MS = 5000;

/** Converts a text to a JavaScript string. Escapes "<", because "</script" in the text would end the page's script. */
const quote = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003C');

/**
 * Returns a web page that loads a script from another company. The app calls the script's function `SIR` to draw an
 * animation or statistics of a match. If the script hasn't loaded yet, the page stores the call, and the script carries
 * it out later.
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
 * Returns a script that draws an animation or statistics of a match in the web page from `writeWidgetPage`. The script
 * has no effect before this page has loaded, or when it runs again. Returns an empty text if the match id contains
 * anything but digits, because it could add other code to the script.
 */
export const writeWidgetCall = ({ containerId, name, matchId = '', options }: Widget) =>
  /^\d+$/.test(matchId)
    ? `if (window.SIR && !window.hasWidget) {
  window.hasWidget = true;
  SIR('addWidget', '#${containerId}', '${name}', ${JSON.stringify({ matchId: Number(matchId), ...options })});
}`
    : '';
