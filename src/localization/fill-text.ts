const REMOVE_TAGS = /<.*>/g;
const REPLACE_VALUE = /{{.*?}}/g;

export type TextValues = Record<string, string | number | undefined>;

/**
 * Replaces each `{{name}}` by its value. Removes everything from the first to the last tag of a line, because tags mark
 * links that this app doesn't show, such as `<0>Contact support</0>`.
 */
export const fillText = (text: string, values?: TextValues) => {
  const plain = text.replace(REMOVE_TAGS, '');
  if (!values) return plain;
  return plain.replace(REPLACE_VALUE, (name) => String(values[name.replace(/[{}]/g, '')] ?? ''));
};
