import { getCalendars } from 'expo-localization';
import { AppState } from 'react-native';

/** The system's: the engine goes on with the one that the app was started in. */
const readTimeZone = () => getCalendars()[0].timeZone;

/** Calls when the user comes back and the phone has moved to another time zone. Gives the function that ends it. */
export const onTimeZoneChange = (listener: () => void) => {
  const known = readTimeZone();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' && readTimeZone() !== known) listener();
  });
  return () => subscription.remove();
};
