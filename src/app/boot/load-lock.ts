/** The screen that asks for the code: a start without one doesn't need it. */
export const loadLock = () => import('@/app/rest');
