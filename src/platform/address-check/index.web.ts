/**
 * Removes the query from an address before the app checks whether the address works. The query may contain a token that
 * opens a game only once, and the check mustn't use up this token.
 */
const withoutQuery = (address: string) => address.replace(/[?#].*/s, '');

/**
 * Returns whether the server responds. The app must check this itself, because an iframe fires `load` even if its page
 * couldn't be loaded. False may also mean that the server forbids requests from other sites; then try `canBeFramed`.
 */
export const isReachable = (address: string): Promise<boolean> =>
  fetch(withoutQuery(address), { mode: 'no-cors', credentials: 'omit', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

const isChromium = navigator.vendor.startsWith('Google');

const LOAD_TIMEOUT_MS = 5000;

/**
 * Returns whether an iframe can load a page from this address, or undefined if the page takes too long. The iframe
 * can't run scripts, so the page has no side effects.
 */
export const canBeFramed = (address: string) =>
  new Promise<boolean | undefined>((resolve) => {
    const frame = document.createElement('iframe');
    const end = (isReachable?: boolean) => {
      frame.remove();
      resolve(isReachable);
    };
    // Don't hide the iframe by `display: none`, because Chromium wouldn't load the `<object>` that is added to it
    // below.
    frame.style.cssText = 'position: absolute; width: 0; height: 0; border: 0; visibility: hidden';
    frame.ariaHidden = 'true';
    frame.tabIndex = -1;
    frame.sandbox.add('allow-same-origin');
    if (isChromium) {
      // Chromium fires `load` for an iframe even if its page couldn't be loaded, but fires `error` for an `<object>`.
      // Therefore, load the address in an `<object>`, inside an empty iframe whose sandbox stops scripts.
      frame.srcdoc = '<!DOCTYPE html>';
      frame.onload = () => {
        const page = frame.contentDocument;
        const object = page?.createElement('object');
        if (!page || !object) return end(true);
        object.type = 'text/html';
        object.data = withoutQuery(address);
        object.onload = () => end(true);
        object.onerror = () => end(false);
        page.body.append(object);
      };
    } else {
      // Only Chromium reports whether an `<object>` could be loaded. In other browsers, load the address directly in
      // the iframe.
      frame.src = withoutQuery(address);
      frame.onload = () => end(true);
      setTimeout(end, LOAD_TIMEOUT_MS);
    }
    document.body.append(frame);
  });
