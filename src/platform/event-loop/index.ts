/** Lets the device render and handle presses before the caller continues. */
export const nextTask = () => new Promise<void>((resolve) => setTimeout(resolve));

/** Resolves after the next frame has been painted. */
export const nextPaint = () =>
  new Promise<void>((resolve) => requestAnimationFrame(() => resolve(nextTask())));
