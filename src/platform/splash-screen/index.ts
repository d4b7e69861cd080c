import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

void preventAutoHideAsync();
setOptions({ fade: true });

export const hideSplashScreen = hide;
