/** Only a browser opens the app more than once. */
export const inTurn = <Result>(_name: string, _longest: number, work: () => Promise<Result>) => work();

export const reserveTurn = (_name: string) => {};
