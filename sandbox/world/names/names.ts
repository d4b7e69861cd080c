import type { Locale } from '../types';

export type Names = Record<'ru' | 'en', string>;

/** What has no translation into a language is shown in Russian. */
export function nameIn(locale: Locale, names: Names): string {
  return locale === 'en' ? names.en : names.ru;
}
