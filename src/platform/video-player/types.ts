import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  /** The address of an HLS stream. */
  source: string;
  /** The address of a picture that stands there until the film begins. */
  poster?: string;
  style?: StyleProp<ViewStyle>;
}
