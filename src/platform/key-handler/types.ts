import type { ViewProps } from 'react-native';

export interface KeyHandlerProps extends ViewProps {
  /** Returns whether the key was handled. */
  onKey: (key: string) => boolean;
}
