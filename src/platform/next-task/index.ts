/** Ends the task at hand: before what follows, the device draws and answers its user. */
export const nextTask = () => new Promise<void>((resolve) => setTimeout(resolve));
