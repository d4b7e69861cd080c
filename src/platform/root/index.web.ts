import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { enableScreens } from 'react-native-screens';

// Tabs that aren't shown are skipped then, as the page's style has it. Phones do so by themselves.
enableScreens();

/** A page asks for nothing, so the app puts itself into it. */
export const registerRoot = (name: string, Root: ComponentType) => {
  AppRegistry.registerComponent(name, () => Root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
};
