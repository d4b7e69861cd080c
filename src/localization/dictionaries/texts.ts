/** The translation of a group of English texts. It must have exactly the same keys. */
export type Texts<Family> = Record<keyof Family, string>;
