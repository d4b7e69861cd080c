import { setAlternateAppIcon } from 'expo-alternate-app-icons';
import { BackHandler } from 'react-native';

/** True because the system remembers the chosen icon. */
export const keepsLauncherIcon = true;

/**
 * The home screen icons in `app.config.ts`, by the names that the rest of the app uses for them. These names differ
 * between Android and iOS.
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
