/** The characters around each key in a name template. In "{$competitor1} to score", the key is "competitor1". */
export const templateTags: [opening: string, closing: string] = ['{$', '}'];

/** True if the name contains keys that must be replaced, as in "{$competitor1} to score". */
export const shouldCustomizeName = (name?: string | null) =>
  templateTags.every((tag) => name?.includes(tag) ?? false);
