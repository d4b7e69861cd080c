export type Locale = 'ru' | 'en' | 'kz' | 'uz' | 'cn';

/** A name in several languages. Languages without a text of their own use the Russian one. */
export type Names = { ru: string; en: string } & Partial<Record<Locale, string>>;
