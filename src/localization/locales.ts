import type { LocaleCode } from './locale-code';

/** The languages of the app, each with its own name and a flag. */
export const locales = {
  ru: { name: 'Русский', icon: 'RuFlag' },
  en: { name: 'English', icon: 'UKFlag' },
  cn: { name: '中国人', icon: 'CNFlag' },
  kz: { name: 'Қазақша', icon: 'KZFlag' },
  uz: { name: "O'zbek", icon: 'UZFlag' },
} as const satisfies Record<LocaleCode, object>;

/**
 * The code of each language in the file names of legal documents. If the server has no documents in a language, enter
 * the code of another one.
 */
export const documentsLangs = { ru: 'ru', en: 'en', cn: 'cn', kz: 'kz', uz: 'uz' } as const satisfies Record<
  LocaleCode,
  string
>;

const FLAG_CODES: Partial<Record<string, string>> = { en: 'GB', zh: 'CN', ZH: 'CN' };

/**
 * @kept Not used by this app, but by other apps that share this code and have another set of flags. Returns the country
 * code of a language's flag.
 */
export const getFlagCode = (code: string) => FLAG_CODES[code] ?? code.toUpperCase();
