import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** A page asks for nothing, so the app puts itself into it. */
export const registerRoot = (name: string, Root: ComponentType) => {
  AppRegistry.registerComponent(name, () => Root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
};
