import * as en from './en';
import * as ru from './ru';

export interface Dictionary {
  /** All languages have the same keys. */
  texts: Record<keyof typeof en.texts, string>;
  /** Read where there is no text. */
  supplement: Record<keyof typeof en.supplement, string>;
}

export type TextKey = keyof Dictionary['texts'] | keyof Dictionary['supplement'];

/** Nouns with a form for each kind of number. */
export type CountedKey = TextKey extends infer Key ? (Key extends `${infer Noun}_0` ? Noun : never) : never;

/** What a device can ask for by itself is there at once. The others come when they are chosen. */
export const dictionaries = {
  ru: (): Dictionary => ru,
  en: (): Dictionary => en,
  cn: (): Promise<Dictionary> => import('./cn'),
  kz: (): Promise<Dictionary> => import('./kz'),
  uz: (): Promise<Dictionary> => import('./uz'),
};
