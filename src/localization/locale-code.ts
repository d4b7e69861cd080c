/**
 * The languages of the app. If you add one, the type checker and a test ask for everything else that it needs. Requests
 * contain the code, so it must be one that the server knows.
 */
export const LocaleCode = { Ru: 'ru', En: 'en', Cn: 'cn', Kz: 'kz', Uz: 'uz' } as const;
export type LocaleCode = (typeof LocaleCode)[keyof typeof LocaleCode];

export const isLocaleCode = (code: string | undefined): code is LocaleCode =>
  Object.values<string | undefined>(LocaleCode).includes(code);
