/** The translation of a group of English texts. Must have exactly the same keys as the English group. */
export type Texts<Family> = Record<keyof Family, string>;
