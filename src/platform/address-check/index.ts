/** Always true, because a phone's web view reports unreachable pages itself. */
export const isReachable = (_address: string): Promise<boolean> => Promise.resolve(true);

export const canBeFramed = isReachable;
