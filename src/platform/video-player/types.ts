import type { StyleProp, ViewStyle } from 'react-native';

/** The pause before a failed video is loaded again. */
export const RETRY_PAUSE_MS = 3000;

export interface VideoPlayerProps {
  /**
   * The address of an HLS stream. A changed address is used after the next failure or return, because servers sign the
   * address of the same video again and again.
   */
  source: string;
  /** The address of a picture to show until the video begins. */
  poster?: string;
  style?: StyleProp<ViewStyle>;
}
