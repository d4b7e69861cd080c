import { supplement as addedTexts } from '../supplement/en';
import { accountTexts } from './account';
import { bettingTexts } from './betting';

export const texts = { ...bettingTexts, ...accountTexts };

/**
 * Texts that were added after the first version of the app. They can't have the same key as one of `texts`, because the
 * app would never show them.
 */
export const supplement = addedTexts satisfies Record<string, unknown> & {
  [Key in keyof typeof texts]?: never;
};
