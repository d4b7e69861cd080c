/** Calls `work` without a lock, because only browsers can open the app several times. */
export const withTabLock = <Result>(_name: string, _longest: number, work: () => Promise<Result>) => work();

export const reserveTabLock = (_name: string) => {};
