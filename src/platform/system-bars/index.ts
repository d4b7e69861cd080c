import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Platform } from 'react-native';

const hasNavigationBar = Platform.OS === 'android';

/** The bar is see-through: its colour is that of the window behind the app. */
export const paintNavigationBar = (color: string, buttons: 'light' | 'dark') => {
  void setBackgroundColorAsync(color);
  if (hasNavigationBar) NavigationBar.setStyle(buttons);
};

export const setNavigationBarHidden = (hidden: boolean) => {
  if (hasNavigationBar) NavigationBar.setHidden(hidden);
};
