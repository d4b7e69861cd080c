const LETTERS =
  'аАбБвВгГдДеЕёЁжЖзЗиИйЙкКлЛмМнНоОпПрРсСтТуУфФхХцЦчЧшШщЩъЪыЫьЬэЭюЮяЯәӘғҒқҚңҢөӨұҰүҮһҺіІўЎҳҲa-zA-Z';

/** Different keyboards write the apostrophe with different characters. */
const APOSTROPHES = "'`´ʹʻʼʽ‘’‛′";

/**
 * Accepts Russian, Kazakh, Uzbek and Latin letters. A name can have several words. It can end with a space, because
 * phone keyboards add one after a suggested word.
 */
export const NAME_VALIDATION_REGEX = new RegExp(`^[${LETTERS}${APOSTROPHES}-][${LETTERS}${APOSTROPHES} -]*$`);

/** Accepts small letters too, because the number is converted to capitals before it is sent. */
export const PASSPORT_VALIDATION_REGEX = /^[A-Za-z0-9]+$/;
