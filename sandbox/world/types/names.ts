export type Locale = 'ru' | 'en' | 'kz' | 'uz' | 'cn';

/** What has no text of its own in a language is shown in Russian. */
export type Names = { ru: string; en: string } & Partial<Record<Locale, string>>;
