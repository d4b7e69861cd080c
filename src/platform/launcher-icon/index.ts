import { setAlternateAppIcon } from 'expo-alternate-app-icons';
import { BackHandler } from 'react-native';

/** The system keeps the chosen icon by itself. */
export const keepsLauncherIcon = true;

/** Under these names `app.config.ts` declares them for both systems. */
const declared: Record<string, string | undefined> = {
  ic_launcher2: 'Icon2',
  icLauncher2: 'Icon2',
  ic_launcher3: 'Icon3',
  icLauncher3: 'Icon3',
};

/** Takes an icon by its name, or the first one by an empty text, and tells whether the system has switched to it. */
export const setLauncherIcon = async (name: string) => {
  const icon = declared[name] ?? null;
  return (await setAlternateAppIcon(icon)) === icon;
};

export const closeApp = () => BackHandler.exitApp();
