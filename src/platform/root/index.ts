import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Gives the platform what to draw, under the name by which the native projects ask for it. */
export const registerRoot = (name: string, Root: ComponentType) =>
  AppRegistry.registerComponent(name, () => Root);
