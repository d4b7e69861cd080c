interface WidgetPage {
  /** Of the element in which the widget is drawn. */
  containerId: string;
  language?: string;
  /** Of the script that draws the widgets. */
  address: string;
}

/** In milliseconds. Nothing else tells that the script is missing: the page stays white. */
const RETRY_AFTER = 5000;

/** As it may stand inside a page's script, which the first "</script" would end. */
const quote = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003C');

/** The page's `SIR` keeps what it is told until the script that acts on it has come. */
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
      setTimeout(load, ${RETRY_AFTER});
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
 * Has the widget drawn, once. A web view may run it before the page too, when there is no `SIR` yet.
 * Nothing for an id that isn't all digits: it comes from outside, and stands in the script as a number.
 */
export const writeWidgetCall = ({ containerId, name, matchId = '', options }: Widget) =>
  /^\d+$/.test(matchId)
    ? `if (window.SIR && !window.hasWidget) {
  window.hasWidget = true;
  SIR('addWidget', '#${containerId}', '${name}', ${JSON.stringify({ matchId: Number(matchId), ...options })});
}`
    : '';
