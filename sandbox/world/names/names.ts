import type { Locale, Names } from '../types';

export function nameIn(locale: Locale, names: Names): string {
  return names[locale] ?? names.ru;
}

export const words = (en: string, ru: string, kz?: string, uz?: string, cn?: string): Names => ({
  en,
  ru,
  kz,
  uz,
  cn,
});

/**
 * Creates a text such as "Almaty wins" in every language. `write` is called once for each language, with a function
 * that translates a part of the text, such as "wins".
 */
export function phrase(write: (name: (names: Names) => string) => string): Names {
  const inLocale = (locale: Locale) => write((names) => nameIn(locale, names));
  return words(inLocale('en'), inLocale('ru'), inLocale('kz'), inLocale('uz'), inLocale('cn'));
}
