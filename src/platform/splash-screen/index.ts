import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// These calls run only when the app first hides the splash screen, because Metro loads modules on their first use.
// Don't run them earlier. Otherwise, on Android 12 and 13, the logo would cover the app for ever if the user leaves the
// app during its start (Expo #49048).
void preventAutoHideAsync();
setOptions({ fade: true });

export const hideSplashScreen = hide;
