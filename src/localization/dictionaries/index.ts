import { accountTexts as cnAccount } from './cn/account';
import { bettingTexts as cnBetting } from './cn/betting';
import { accountTexts as enAccount } from './en/account';
import { bettingTexts as enBetting } from './en/betting';
import { accountTexts as kzAccount } from './kz/account';
import { bettingTexts as kzBetting } from './kz/betting';
import { accountTexts as ruAccount } from './ru/account';
import { bettingTexts as ruBetting } from './ru/betting';
import { supplement as cnSupplement } from './supplement/cn';
import { supplement as enSupplement } from './supplement/en';
import { supplement as kzSupplement } from './supplement/kz';
import { supplement as ruSupplement } from './supplement/ru';
import { supplement as uzSupplement } from './supplement/uz';
import { accountTexts as uzAccount } from './uz/account';
import { bettingTexts as uzBetting } from './uz/betting';

/** The texts of each language; all five have the same keys. */
export const dictionaries = {
  ru: { ...ruBetting, ...ruAccount },
  en: { ...enBetting, ...enAccount },
  cn: { ...cnBetting, ...cnAccount },
  kz: { ...kzBetting, ...kzAccount },
  uz: { ...uzBetting, ...uzAccount },
};

/** Read where the dictionary has no text. The translation library, which names outcomes, doesn't know these. */
export const supplement = {
  ru: ruSupplement,
  en: enSupplement,
  cn: cnSupplement,
  kz: kzSupplement,
  uz: uzSupplement,
};

export type DictionaryKey = keyof typeof dictionaries.en;
export type TextKey = DictionaryKey | keyof typeof supplement.en;
