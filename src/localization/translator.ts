import { type Dictionary, dictionaries, type TextKey } from './dictionaries';
import { fillText, type TextValues } from './fill-text';

type LooseDictionary = { [Part in keyof Dictionary]: Partial<Record<TextKey, string>> };

export const findText = ({ texts, supplement }: LooseDictionary, key: TextKey, values?: TextValues) =>
  fillText(texts[key] ?? supplement[key] ?? '', values);

let translations: Dictionary | undefined;

export const setTranslations = (dictionary: Dictionary) => {
  translations = dictionary;
};

/** Translates texts outside components, such as the names of outcomes. Returns the key if there is no text. */
export const translate = (key: string, values?: TextValues) =>
  findText(translations ?? dictionaries.ru(), key as TextKey, values) || key;
