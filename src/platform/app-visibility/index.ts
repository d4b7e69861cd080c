import { AppState } from 'react-native';

/** Returns whether the user can see the app. In a browser, this means the app's tab. */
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
 * Calls the callback at an interval (in milliseconds) while the app is visible. If a call was due while the app was
 * hidden, it follows as soon as the user returns. Returns a function that stops the calls.
 */
export const repeatWhileVisible = (callback: () => void, interval: number, firstPause = interval) => {
  let isDue = false;
  const callIfVisible = () => {
    isDue = !isAppVisible();
    if (!isDue) callback();
  };
  const repeat = () => {
    timer = setTimeout(repeat, interval);
    callIfVisible();
  };
  let timer = setTimeout(repeat, firstPause);
  const subscription = AppState.addEventListener('change', () => {
    if (isDue) callIfVisible();
  });
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
};
