/** Ends the task at hand: before what follows, the device draws and answers its user. */
export const nextTask = () => new Promise<void>((resolve) => setTimeout(resolve));

/** After the next frame, so that what is in sight is painted before. */
export const nextPaint = () =>
  new Promise<void>((resolve) => requestAnimationFrame(() => resolve(nextTask())));
