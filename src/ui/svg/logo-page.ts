const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * A web view displays team logos that the app can't draw itself. Its page sends one of these messages to the app when
 * the logo has loaded or failed to load.
 */
export const LOGO_SHOWN = 'shown';
export const LOGO_LOST = 'lost';

const sendToApp = (message: string) => `window.ReactNativeWebView.postMessage('${message}')`;

/** Returns an HTML page for a web view that displays a remote image, for formats that the app can't draw itself. */
export const generateHTMLToDisplayLogo = (
  url: string,
  { width, height }: { width: number; height: number },
) =>
  `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
body { display: flex; justify-content: center; align-items: center; height: 100vh; margin: 0; background: transparent; }
.svg-image { width: ${width}px; height: ${height}px; }
</style>
</head>
<body><img src="${url.replace(/[&<>"']/g, (character) => references[character] ?? character)}" alt="" class="svg-image" onload="${sendToApp(LOGO_SHOWN)}" onerror="${sendToApp(LOGO_LOST)}"></body>
</html>`;
