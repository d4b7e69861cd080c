import type { ViewProps } from 'react-native';

export interface KeyAreaProps extends ViewProps {
  /** Tells whether the key meant anything. */
  onKey: (key: string) => boolean;
}
