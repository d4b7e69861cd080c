/** Reads the time from the event itself, because a busy browser may handle it much later. */
export const getTouchTime = () => window.event?.timeStamp ?? performance.now();
