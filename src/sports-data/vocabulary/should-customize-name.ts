/** What stands around a name template's keys: "{$competitor1} to score". */
export const templateTags: [opening: string, closing: string] = ['{$', '}'];

/** Whether a name is a template. */
export const shouldCustomizeName = (name?: string | null) =>
  templateTags.every((tag) => name?.includes(tag) ?? false);
