import type { ViewProps } from 'react-native';

export interface KeyAreaProps extends ViewProps {
  /** Returns whether the key was handled. */
  onKey: (key: string) => boolean;
}
