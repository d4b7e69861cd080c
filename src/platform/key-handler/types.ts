import type { ViewProps } from 'react-native';

export interface KeyHandlerProps extends ViewProps {
  /**
   * Handles a key that the user presses, such as "ArrowDown". Returns true if the browser mustn't react to this key
   * itself, for example by scrolling the page.
   */
  onKey: (key: string) => boolean;
}
