import type { LocaleCode } from './locale-code';

/** The interface languages, each under its own name and with its flag. */
export const locales = {
  ru: { name: 'Русский', icon: 'RuFlag' },
  en: { name: 'English', icon: 'UKFlag' },
  cn: { name: '中国人', icon: 'CNFlag' },
  kz: { name: 'Қазақша', icon: 'KZFlag' },
  uz: { name: "O'zbek", icon: 'UZFlag' },
} as const satisfies Record<LocaleCode, object>;

/** The language part of the legal documents' file names. */
export const documentsLangs = { ru: 'ru', en: 'en', cn: 'cn', kz: 'kz', uz: 'uz' } as const satisfies Record<
  LocaleCode,
  string
>;

const FLAG_CODES: Partial<Record<string, string>> = { en: 'GB', zh: 'CN', ZH: 'CN' };

/** @kept The country whose flag stands for a language, as sets of flags name it. */
export const getFlagCode = (code: string) => FLAG_CODES[code] ?? code.toUpperCase();
