import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Registers the root component under the name that the native projects use. */
export const registerRoot = (name: string, Root: ComponentType) =>
  AppRegistry.registerComponent(name, () => Root);
