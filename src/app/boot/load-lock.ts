/** The screen that asks for the code: a start without one doesn't need it. */
export const loadLock = async () => (await import('@/account/pin/CodePass')).CodePass;
