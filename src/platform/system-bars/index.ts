import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Platform } from 'react-native';

const hasNavigationBar = Platform.OS === 'android';

/** Sets the colour of the window behind the app, which is visible through Android's transparent navigation bar. */
export const paintNavigationBar = (color: string, buttons: 'light' | 'dark') => {
  void setBackgroundColorAsync(color);
  if (hasNavigationBar) NavigationBar.setStyle(buttons);
};

export const setNavigationBarHidden = (hidden: boolean) => {
  if (hasNavigationBar) NavigationBar.setHidden(hidden);
};
