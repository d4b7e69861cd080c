/** The text of a promotion's rules: each tag begins a line. Character references stay as they are. */
export const removeTags = (fragment: string) =>
  fragment
    .replace(/<\/?[\w\s]*>|<.+[\W]>/g, '\n')
    .replace('\n\n', '')
    .trim();
