/** What covers less of the page is a bar of the browser. */
const LEAST_KEYBOARD_HEIGHT = 120;

/** Tells the height of the keyboard on the screen whenever it changes, 0 when it is gone. */
export const watchKeyboard = (listener: (height: number) => void) => {
  const viewport = window.visualViewport;
  viewport?.addEventListener('resize', () => {
    const covered = Math.round(window.innerHeight - viewport.height * viewport.scale);
    listener(covered > LEAST_KEYBOARD_HEIGHT ? covered : 0);
  });
};
