/**
 * Returns a script for a web page that the app shows. The script removes the page's margin, sets its background colour
 * if `bodyColor` is given, disables zooming and then runs `callersScript`.
 */
export const makeFrameScript = (bodyColor?: string, callersScript = '') => `(function () {
  var body = document.getElementsByTagName('body')[0];
  body.style.margin = '0px';
  ${bodyColor === undefined ? '' : `body.style.backgroundColor = ${JSON.stringify(bodyColor)};`}
  var meta = document.createElement('meta');
  meta.setAttribute('name', 'viewport');
  meta.setAttribute('content', 'initial-scale=1.0, maximum-scale=1.0, user-scalable=0');
  document.getElementsByTagName('head')[0].appendChild(meta);
})();
${callersScript}
true;`;
