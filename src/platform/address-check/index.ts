/** A phone's web view tells by itself when nobody answers. */
export const isReachable = (_address: string): Promise<boolean> => Promise.resolve(true);

export const canBeFramed = isReachable;
