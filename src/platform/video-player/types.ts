import type { StyleProp, ViewStyle } from 'react-native';

/** The pause before a failed video is loaded again. */
export const RETRY_PAUSE_MS = 3000;

export interface VideoPlayerProps {
  /**
   * The address of an HLS stream. Servers often send a new signed address for the same video, so a changed address
   * doesn't restart the video. The player uses the new address when the video has failed, or when the user returns to
   * the app or plays the video again after its end.
   */
  source: string;
  /** The address of a picture to show until the video begins. */
  poster?: string;
  style?: StyleProp<ViewStyle>;
}
