import { type Dictionary, dictionaries, type TextKey } from './dictionaries';
import { fillText, type TextValues } from './fill-text';

type LooseDictionary = { [Part in keyof Dictionary]: Partial<Record<TextKey, string>> };

export const findText = ({ texts, supplement }: LooseDictionary, key: TextKey, values?: TextValues) =>
  fillText(texts[key] ?? supplement[key] ?? '', values);

let spoken: Dictionary | undefined;

export const speak = (dictionary: Dictionary) => {
  spoken = dictionary;
};

/** For the functions that name outcomes and table headings, which have no service at hand. A key without a text stays. */
export const translate = (key: string, values?: TextValues) =>
  findText(spoken ?? dictionaries.ru(), key as TextKey, values) || key;
