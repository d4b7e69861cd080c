const REMOVE_TAGS = /<.*>/g;
const REPLACE_VALUE = /{{.*?}}/g;

export type TextValues = Record<string, string | number | undefined>;

/**
 * Removes HTML tags, with all text between the first and the last tag of a line, and replaces each `{{name}}` by its
 * value.
 */
export const fillText = (text: string, values?: TextValues) => {
  const plain = text.replace(REMOVE_TAGS, '');
  if (!values) return plain;
  return plain.replace(REPLACE_VALUE, (name) => String(values[name.replace(/[{}]/g, '')] ?? ''));
};
