import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';

/** Reads the time zone from the system, because JavaScript keeps the one in which the app was started. */
const readTimeZone = () => getCalendars()[0].timeZone;

/**
 * Calls the listener when the user returns to the app and the phone's time zone has changed. The listener can call
 * `hasChanged` later to check whether the old time zone is back. Returns a function that removes the listener.
 */
export const onTimeZoneChange = (listener: (hasChanged: () => boolean) => void) => {
  const known = readTimeZone();
  const hasChanged = () => readTimeZone() !== known;
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' && hasChanged()) listener(hasChanged);
  });
  return () => subscription.remove();
};
