import { dictionaries } from './dictionaries';

/** The interface languages, each under its own name and with its flag. */
export const locales = {
  ru: { name: 'Русский', icon: 'RuFlag', translation: dictionaries.ru },
  en: { name: 'English', icon: 'UKFlag', translation: dictionaries.en },
  cn: { name: '中国人', icon: 'CNFlag', translation: dictionaries.cn },
  kz: { name: 'Қазақша', icon: 'KZFlag', translation: dictionaries.kz },
  uz: { name: "O'zbek", icon: 'UZFlag', translation: dictionaries.uz },
} as const;

/** The language part of the legal documents' file names. */
export const documentsLangs = { ru: 'ru', en: 'en', cn: 'cn', kz: 'kz', uz: 'uz' } as const;
