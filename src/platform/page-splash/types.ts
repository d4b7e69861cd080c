/** A mark in the middle of the screen that grows about the corner of its box, and drifts meanwhile. */
export interface GrowingMark {
  path: string;
  width: number;
  height: number;
  scale: number;
  shift: { x: number; y: number };
  duration: number;
}

/** What a page shows over the app while that loads. It moves even when the app is too busy to draw. */
export interface PageSplash {
  isShown(): boolean;
  /** Ends it with the mark, and resolves as soon as that has begun to grow. */
  end(mark: GrowingMark): Promise<void>;
  /** Takes it away at once. */
  remove(): void;
}
