import { AppState } from 'react-native';

/** Whether the user may have the app before his eyes: this tab of it, in a browser. */
export const isAppVisible = () => AppState.currentState !== 'background';

export const untilAppVisible = () =>
  new Promise<void>((resolve) => {
    if (isAppVisible()) return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });

/**
 * Calls every so many milliseconds while the app is in sight. Whoever comes back after a call was due gets it at once.
 * Gives the function that ends it.
 */
export const repeatWhileVisible = (callback: () => void, interval: number, firstPause = interval) => {
  let isDue = false;
  const callIfSeen = () => {
    isDue = !isAppVisible();
    if (!isDue) callback();
  };
  const repeat = () => {
    timer = setTimeout(repeat, interval);
    callIfSeen();
  };
  let timer = setTimeout(repeat, firstPause);
  const sight = AppState.addEventListener('change', () => {
    if (isDue) callIfSeen();
  });
  return () => {
    clearTimeout(timer);
    sight.remove();
  };
};
