import { supplement as addedTexts } from '../supplement/en';
import { accountTexts } from './account';
import { bettingTexts } from './betting';

export const texts = { ...bettingTexts, ...accountTexts };

/** Must not repeat a key of `texts`, because the app would never show the added text. */
export const supplement = addedTexts satisfies Record<string, unknown> & {
  [Key in keyof typeof texts]?: never;
};
