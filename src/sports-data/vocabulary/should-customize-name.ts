/** The signs around the keys of a name template, such as "{$competitor1} to score". */
export const templateTags: [opening: string, closing: string] = ['{$', '}'];

/** True if the name is a template. */
export const shouldCustomizeName = (name?: string | null) =>
  templateTags.every((tag) => name?.includes(tag) ?? false);
