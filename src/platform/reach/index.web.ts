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

/** An object tells what a frame doesn't. Inside a frame without scripts the page does nothing but load. */
export const canBeFramed = (address: string) =>
  new Promise<boolean>((resolve) => {
    const frame = document.createElement('iframe');
    const end = (isThere: boolean) => {
      frame.remove();
      resolve(isThere);
    };
    frame.sandbox.add('allow-same-origin');
    frame.srcdoc = '<!DOCTYPE html>';
    // What isn't displayed isn't loaded.
    frame.style.cssText = 'position: absolute; width: 0; height: 0; border: 0; visibility: hidden';
    frame.ariaHidden = 'true';
    frame.tabIndex = -1;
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
    document.body.append(frame);
  });
