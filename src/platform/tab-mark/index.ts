/** These functions do nothing on phones, because only browsers can open the app several times. */
export const markTab = (_name: string) => () => {};
export const hasMarkedTab = async (_name: string) => false;
