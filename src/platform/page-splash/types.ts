/** A mark in the middle of the screen that grows from the corner of its box and moves at the same time. */
export interface GrowingMark {
  path: string;
  width: number;
  height: number;
  scale: number;
  shift: { x: number; y: number };
  duration: number;
}

/**
 * The splash screen that the page shows while the app loads. Its animation continues while the app is too busy to
 * render.
 */
export interface PageSplash {
  isShown(): boolean;
  /** Plays the closing animation with the mark. Resolves when the mark starts to grow. */
  end(mark: GrowingMark): Promise<void>;
  /** Removes the splash screen without an animation. */
  remove(): void;
}
