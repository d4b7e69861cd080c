/** Only a browser opens the app more than once. */
export const withTabLock = <Result>(_name: string, _longest: number, work: () => Promise<Result>) => work();

export const reserveTabLock = (_name: string) => {};
