import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Registers the app's root component. The Android and iOS code finds it by this name. */
export const registerRoot = (name: string, Root: ComponentType) =>
  AppRegistry.registerComponent(name, () => Root);
