/** Returns a script that removes a page's margin, sets its background colour and disables zooming. */
export const makeFrameScript = (bodyColor: string, callersScript = '') => `(function () {
  var body = document.getElementsByTagName('body')[0];
  body.style.margin = '0px';
  body.style.backgroundColor = ${JSON.stringify(bodyColor)};
  var meta = document.createElement('meta');
  meta.setAttribute('name', 'viewport');
  meta.setAttribute('content', 'initial-scale=1.0, maximum-scale=1.0, user-scalable=0');
  document.getElementsByTagName('head')[0].appendChild(meta);
})();
${callersScript}
true;`;
