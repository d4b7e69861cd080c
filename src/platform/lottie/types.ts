import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** An animation as After Effects exports it, and only the fields that a player is asked about. */
export interface AnimationSource {
  v: string;
  /** Frames a second. */
  fr: number;
  /** First and last frame. */
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
}

export interface AnimationHandle {
  /** Plays once between the frames and rests on the last. */
  play(first: number, last: number): void;
  /** Back to the first frame. */
  reset(): void;
}

export interface LottiePlayerProps {
  ref?: Ref<AnimationHandle>;
  source: AnimationSource;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  style?: StyleProp<ViewStyle>;
  onAnimationFinish?: () => void;
}
