/**
 * The shape that grows in the closing animation of the splash screen. The shape starts in the middle of the screen, and
 * is scaled from its top left corner and shifted at the same time.
 */
export interface GrowingShape {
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
  /**
   * Closes the splash screen with an animation: `shape` grows until it is larger than the screen. Resolves when this
   * animation starts.
   */
  end(shape: GrowingShape): Promise<void>;
  /** Removes the splash screen without an animation. */
  remove(): void;
}
