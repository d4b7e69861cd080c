/** Without its query: a launch token may work only once. */
const withoutQuery = (address: string) => address.replace(/[?#].*/s, '');

/**
 * A browser's frame reports a page that nobody sent like any other, so the address is asked for beside it. No for an
 * answer may mean only that the page refuses to be read by others: then ask whether it can be framed.
 */
export const isReachable = (address: string): Promise<boolean> =>
  fetch(withoutQuery(address), { mode: 'no-cors', credentials: 'omit', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

const isChromium = navigator.vendor.startsWith('Google');

/** Milliseconds in which a page comes that does nothing but load. */
const TIME_TO_LOAD = 5000;

/**
 * Whether a frame gets a page from there; nothing if none has come in time. Inside a frame without scripts the page
 * does nothing but load.
 */
export const canBeFramed = (address: string) =>
  new Promise<boolean | undefined>((resolve) => {
    const frame = document.createElement('iframe');
    const end = (isThere?: boolean) => {
      frame.remove();
      resolve(isThere);
    };
    // What isn't displayed isn't loaded.
    frame.style.cssText = 'position: absolute; width: 0; height: 0; border: 0; visibility: hidden';
    frame.ariaHidden = 'true';
    frame.tabIndex = -1;
    frame.sandbox.add('allow-same-origin');
    if (isChromium) {
      // Its frames end their loading without a page, too: an object tells. Elsewhere objects are silent, or refused.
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
      frame.src = withoutQuery(address);
      frame.onload = () => end(true);
      setTimeout(end, TIME_TO_LOAD);
    }
    document.body.append(frame);
  });
