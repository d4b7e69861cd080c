/** A family of texts in another language: exactly the keys of the English one. */
export type Texts<Family> = Record<keyof Family, string>;
