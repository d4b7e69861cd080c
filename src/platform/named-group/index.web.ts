import type { ViewProps } from 'react-native';

export const nameGroup = (name: string | undefined): ViewProps =>
  name ? { role: 'group', 'aria-label': name } : {};

export const nameInGroup = (_text: string, _group: string): string | undefined => undefined;
