import { setAlternateAppIcon } from 'expo-alternate-app-icons';
import { BackHandler } from 'react-native';

/** True because the system remembers the chosen icon. */
export const keepsLauncherIcon = true;

/**
 * The names of the home screen icons in `app.config.ts`. The rest of the app calls the same icon "ic_launcher2" on
 * Android and "icLauncher2" on iOS.
 */
const declared: Record<string, string | undefined> = {
  ic_launcher2: 'Icon2',
  icLauncher2: 'Icon2',
  ic_launcher3: 'Icon3',
  icLauncher3: 'Icon3',
};

/**
 * Sets the icon with this name, or the default icon if the name is empty. Returns whether the system has changed the
 * icon.
 */
export const setLauncherIcon = async (name: string) => {
  const icon = declared[name] ?? null;
  return (await setAlternateAppIcon(icon)) === icon;
};

export const closeApp = () => BackHandler.exitApp();
