const REMOVE_TAGS = /<.*>/g;
const REPLACE_VALUE = /{{.*?}}/g;

export type TextValues = Record<string, string | number | undefined>;

/** Takes the markup out of a dictionary text, and puts the values in the place of their names. */
export const fillText = (text: string, values?: TextValues) => {
  const plain = text.replace(REMOVE_TAGS, '');
  if (!values) return plain;
  return plain.replace(REPLACE_VALUE, (name) => String(values[name.replace(/[{}]/g, '')] ?? ''));
};
