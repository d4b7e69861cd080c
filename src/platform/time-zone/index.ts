import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';
import { isAppVisible } from '../app-visibility';
import { restartApp } from '../restart';

/** Reads the time zone from the system, because JavaScript keeps the one in which the app was started. */
const readTimeZone = () => getCalendars()[0].timeZone;

/** The app restarts after this time even if `prepare` hasn't ended, because the user may already be typing. */
const LONGEST_PREPARATION_MS = 5000;

/**
 * Restarts the app when the user returns and the phone's time zone has changed. First calls `prepare` and waits for its
 * promise. Returns a function that stops watching the time zone.
 */
export const restartInNewTimeZone = (prepare: () => Promise<unknown>) => {
  const known = readTimeZone();
  const hasChanged = () => readTimeZone() !== known;
  let isPreparing = false;
  const restart = async () => {
    if (isPreparing || !hasChanged()) return;
    isPreparing = true;
    const limit = new Promise((resolve) => setTimeout(resolve, LONGEST_PREPARATION_MS));
    await Promise.race([prepare(), limit]).catch(() => {});
    isPreparing = false;
    // If the user has left the app again, wait for the next return. After a hidden restart, Android would report the app
    // as visible.
    if (isAppVisible() && hasChanged()) restartApp();
  };
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') void restart();
  });
  return () => subscription.remove();
};
