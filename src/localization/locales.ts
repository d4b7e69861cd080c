/** The interface languages, each under its own name and with its flag. */
export const locales = {
  ru: { name: 'Русский', icon: 'RuFlag' },
  en: { name: 'English', icon: 'UKFlag' },
  cn: { name: '中国人', icon: 'CNFlag' },
  kz: { name: 'Қазақша', icon: 'KZFlag' },
  uz: { name: "O'zbek", icon: 'UZFlag' },
} as const;

/** The language part of the legal documents' file names. */
export const documentsLangs = { ru: 'ru', en: 'en', cn: 'cn', kz: 'kz', uz: 'uz' } as const;
