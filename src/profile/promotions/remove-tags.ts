/**
 * Converts HTML to plain text, with a line break in place of each HTML tag. Character references such as `&amp;` stay
 * as they are.
 */
export const removeTags = (fragment: string) =>
  fragment
    .replace(/<\/?[\w\s]*>|<.+[\W]>/g, '\n')
    .replace('\n\n', '')
    .trim();
