import type { LocaleCode } from '../locale-code';
import * as en from './en';
import * as ru from './ru';

export interface Dictionary {
  /** The texts of the app. All languages have the same keys. */
  texts: Record<keyof typeof en.texts, string>;
  /** Texts that were added after the first version of the app. Add new texts here. */
  supplement: Record<keyof typeof en.supplement, string>;
}

export type TextKey = keyof Dictionary['texts'] | keyof Dictionary['supplement'];

/**
 * The keys of nouns whose form depends on a number, such as "event" and "events". Russian needs three forms, so each
 * noun has three texts, with the keys `…_0`, `…_1` and `…_2`.
 */
export type CountedKey = TextKey extends infer Key ? (Key extends `${infer Noun}_0` ? Noun : never) : never;

/**
 * The texts of all languages. Russian and English are always loaded, because the app starts in one of them by default.
 * The others are loaded when they are needed. A language that is only partly translated can copy the remaining texts from
 * English: `{ ...en.texts, close: 'Fermer' }`.
 */
export const dictionaries = {
  ru: (): Dictionary => ru,
  en: (): Dictionary => en,
  cn: (): Promise<Dictionary> => import('./cn'),
  kz: (): Promise<Dictionary> => import('./kz'),
  uz: (): Promise<Dictionary> => import('./uz'),
} satisfies Record<LocaleCode, () => Dictionary | Promise<Dictionary>>;
