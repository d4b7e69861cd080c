/** Any white space, and so the unbreakable one in amounts that were copied from the app. */
const SPACES = /\s/g;

/** A typed amount with a decimal point and without spaces. */
export const toPlainNumber = (text: string) => text.replace(SPACES, '').replace(',', '.');

/** Has digits after a second point or comma: "100,000.50" may mean a hundred or a hundred thousand. */
export const isAmbiguous = (text: string) => /[.,]\d*[.,]\d/.test(text.replace(SPACES, ''));

/** The one way from a typed stake to a number: what can't be read is 0, and "1.2." is 1.2. */
export const readStake = (text: string | number | undefined): number => {
  const typed = String(text ?? '');
  return (!isAmbiguous(typed) && Number.parseFloat(toPlainNumber(typed))) || 0;
};
