/** Any white space, and so the unbreakable one in amounts that were copied from the app. */
const SPACES = /\s/g;

/** A typed amount with a decimal point and without spaces. */
export const toPlainNumber = (text: string) => text.replace(SPACES, '').replace(',', '.');

/** The one way from a typed stake to a number: what can't be read is 0, and "1.2." is 1.2. */
export const readStake = (text: string | number | undefined): number =>
  Number.parseFloat(toPlainNumber(String(text ?? ''))) || 0;
