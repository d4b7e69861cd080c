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

/** Creates a text in every language. `write` receives a function that returns a name in that language. */
export function phrase(write: (name: (names: Names) => string) => string): Names {
  const inLocale = (locale: Locale) => write((names) => nameIn(locale, names));
  return words(inLocale('en'), inLocale('ru'), inLocale('kz'), inLocale('uz'), inLocale('cn'));
}
