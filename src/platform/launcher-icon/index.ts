import { setAlternateAppIcon } from 'expo-alternate-app-icons';
import { BackHandler } from 'react-native';

/**
 * True because phones remember the icon that the user has chosen for the app. The app needn't set it again at each
 * start.
 */
export const keepsLauncherIcon = true;

/**
 * Home screen icons have different names on Android and iOS, such as "ic_launcher2" and "icLauncher2". This table
 * converts them to the names in `app.config.ts`.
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
