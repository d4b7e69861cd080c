import type { StyleProp, ViewStyle } from 'react-native';

/** After a failure, in milliseconds: a film goes on by itself when the connection is back. */
export const RETRY_AFTER = 3000;

export interface VideoPlayerProps {
  /**
   * The address of an HLS stream. A newer one holds from the next failure or return on: servers sign the address of the
   * same film again and again.
   */
  source: string;
  /** The address of a picture that stands there until the film begins. */
  poster?: string;
  style?: StyleProp<ViewStyle>;
}
