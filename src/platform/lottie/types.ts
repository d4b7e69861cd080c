import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** An animation that was exported from After Effects. Only the fields that are needed to play it are declared. */
export interface AnimationSource {
  v: string;
  /** Frames per second. */
  fr: number;
  /** The first frame (`ip`) and the last frame (`op`). */
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
  /** Returns an SVG that browsers show until they have loaded the animation library. */
  drawPlaceholder?(): string;
}

export interface AnimationHandle {
  /** Plays the frames once, and stops at the last one. */
  play(first: number, last: number): void;
  /** Stops the animation and shows its first frame. */
  reset(): void;
}

export interface LottiePlayerProps {
  ref?: Ref<AnimationHandle>;
  source: AnimationSource;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  style?: StyleProp<ViewStyle>;
}
